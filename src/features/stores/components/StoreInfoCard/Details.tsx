/*
 * Draws the main block of the store card: the picture with its upload, the name with an edit
 * button, labelled values and a closing help link. Details settles the form of the address, then
 * hands its remaining props to Picture, so both work from one set. Neither keeps state of its own;
 * presses and uploads go back to the owner through callbacks.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { ImageUpload } from '@/components/organisms/ImageUpload';
import { AppImagesId } from '@/config/constants/images';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { StoreFooterView } from '@/features/stores/components/StoreFooterView';
import { getCompleteStoreAddress } from '@/features/stores/storeTexts';
import { useAppImage } from '@/hooks/useAppImage';
import { images } from '@/resources/images';

import { picture, styles } from './styles';
import type { StoreInfoCardProps } from './types';

/**
 * An id of '123' becomes '#123', while null, undefined and an empty string give an empty text, so
 * that no lone '#' appears.
 */
const numbered = (id: string | null | undefined) => (id ? `#${id}` : '');

/**
 * The name arrives already worked out by the card, which gives the same one to the nickname popup.
 */
export function Details({ name, ...props }: StoreInfoCardProps & { name: string }) {
  const { store, translate: texts, testID = '', showInfoCoDr, showStoreFooterView = true } = props;
  // With showInfoCoDr the city is blanked on a copy, so the store itself stays unchanged, and null
  // takes the place of the postal code. The spread also copes with addresses being undefined.
  const address = showInfoCoDr
    ? getCompleteStoreAddress({ ...store.addresses, city: '' }, null)
    : getCompleteStoreAddress(store.addresses, store.postalCode);

  // A plain function called while rendering, not a component, so it must not use hooks. The ids
  // end in testID: with 'home' the address gets 'vw_store_address_home', without one it stays
  // 'vw_store_address_'.
  const entry = (label: string, value: string, labelId: string, valueId: string) => (
    <View>
      <Text {...identified(labelId + testID)} style={styles.label}>
        {label}
      </Text>
      <Text {...identified(valueId + testID)} style={styles.value}>
        {value}
      </Text>
    </View>
  );

  // The footer shows unless showStoreFooterView is passed as false, whereas the tax id has to be
  // asked for. A missing showConfirmationModal does no harm, since StoreHeaderView calls its
  // handler only if there is one.
  return (
    <View style={styles.block}>
      {!removeFeatureFromCountry(keysForFeatureRemoval.ImageUploadOption, props.API_SITE_ID) && <Picture {...props} />}
      <View style={styles.details}>
        <View style={styles.nameRow}>
          <Text {...identified(`vw_store_info_nickname_${testID}`)} style={styles.name}>
            {name}
          </Text>
          <TouchableOpacity
            {...identified('vw_store_info_pencil_circle_touchable_button')}
            hitSlop={12}
            style={styles.edit}
            onPress={() => props.setShowStoreNickNamePopup(true)}
          >
            <Icon
              type={Icon.Types.MaterialCommunityIcons}
              name="pencil-circle"
              style={styles.pencil}
              testID="vw_store_info_pencil_circle"
            />
          </TouchableOpacity>
        </View>
        {entry(texts.MyStoreView_store_address, address.trim(), 'vw_store_info_address_header_', 'vw_store_address_')}
        {entry(
          texts.MyStoreView_dalvero_id_number,
          numbered(store.storeId),
          'vw_store_info_storeid_label_',
          'vw_store_info_storeid_',
        )}
        {showInfoCoDr &&
          entry(
            texts.MyStoreView_sap_id_number,
            numbered(store.taxId),
            'vw_store_info_taxid_label_',
            'vw_store_info_taxid_',
          )}
        {showStoreFooterView && (
          <View {...identified('vw_Store_Footer_View')} style={styles.footer}>
            <StoreFooterView
              title={texts.MyStoreView_incorrect_information_label}
              subTitle={texts.MyStoreView_contact_help_center}
              onPress={props.showConfirmationModal}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * An undefined storeId turns into an empty string here, so onUploadImage gets a string in that
 * case too.
 */
function Picture({ store: { storeId = '' }, translate: texts, imageURL, storeImage, ...props }: StoreInfoCardProps) {
  // Details leaves out the whole component where the feature is removed, so this hook can run
  // unconditionally and the order of hooks stays fixed.
  const placeholder = useAppImage().getAppImagesById(AppImagesId.StoreImage);
  // The title goes by whether a picture is there now, the success message by isImageUpdate: during
  // a first upload storeImage is already set, so it could not tell adding from replacing.
  return (
    <View testID={`vw_store_image_${props.testID ?? ''}`}>
      <ImageUpload
        photoOf={`store ${storeId}`}
        testId="vw_store_image"
        disabled
        imageURL={imageURL}
        image={storeImage}
        setImage={props.setStoreImage}
        onUploadImage={base64 => props.onUploadImage(base64, storeId)}
        placeholderImage={placeholder ? { uri: placeholder } : images.placeholder}
        title={imageURL || storeImage ? texts.replace_your_store_image : texts.MyStoreView_add_image}
        openSuccessModal={props.storeImageUploadSuccess}
        successMsg={
          props.isImageUpdate ? texts.Transfer_points_store_picture_updated : texts.Transfer_points_store_picture_added
        }
        primaryBtnTitle={texts.Profile_close}
        requestCloseSuccess={props.requestCloseSuccess}
        style={picture.column}
        uploadImageContainer={picture.frame}
        placeholderStyle={picture.placeholder}
        titleContainerStyle={picture.linkBox}
        titleStyle={picture.link}
      />
    </View>
  );
}
