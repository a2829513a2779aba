/*
 * Shows a photo, or a button in its place, and opens a sheet where the user picks the camera or
 * the library. Whichever part is drawn, its tap toggles the same visible state, and the sheet's
 * two choices run through `chooseFrom`, which closes the sheet, waits for the picture and hands it
 * to `receive`. A photo recovered by `useLostPhoto` enters at `receive` too, so the owner gets it
 * through the same callbacks. The picked image isn't kept here: it shows once the owner passes it
 * back as `image`.
 */
import { Image as RemoteImage } from 'expo-image';
import {
  type ImageRequireSource,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import type { Recorded } from '@/components/atoms/recorded';
import { Title } from '@/components/atoms/Title';
import { ImagePicker } from '@/components/molecules/ImagePicker';
import { SuccessModal } from '@/components/organisms/ClearAllConfirmation';
import { useLostPhoto } from '@/hooks/device/lostPhoto';
import { useCamera } from '@/hooks/device/useCamera';
import { useImageUpload } from '@/hooks/device/useImageUpload';
import { useUsablePicture } from '@/hooks/device/useUsablePicture';
import { imagePicker, type PickedImage } from '@/platform/imagePicker';

import { styles } from './styles';

interface ImageUploadProps extends Recorded {
  /** A name that no other photo has: by it one that was taken while the system had ended the app finds its way. */
  photoOf: string;
  /** The current photo's address. It shows until the owner changes it, whatever was picked. */
  imageURL?: string;
  /** What was picked last, as `setImage` got it. */
  image?: PickedImage | null;
  /**
   * Called before `onUploadImage`, with the whole picked image rather than its base64 alone.
   */
  setImage?: (image: PickedImage) => void;
  /** Gets the picked photo as base64, to send it to the back end. */
  onUploadImage?: (data: string) => void;
  placeholderImage?: ImageRequireSource | { uri: string };
  /** A text beside the photo that opens the choice too, even while the photo is `disabled`. */
  title?: string;
  /**
   * Blocks the tap on the photo. The button variant doesn't read it and has `btnDisabled` instead.
   */
  disabled?: boolean;
  /**
   * Blocks the photo's tap just as `disabled` does, and likewise leaves the title tappable.
   */
  isImageUploadDateExpired?: boolean;
  enablePhotoLibrary?: boolean;
  /**
   * Read by the photo variant alone; with `isAddPicBtn` no success modal is rendered.
   */
  openSuccessModal?: boolean;
  successMsg?: string;
  primaryBtnTitle?: string;
  requestCloseSuccess?: () => void;
  /**
   * A suffix for the test ids of the parts: `_shop` turns `vw_title` into `vw_title_shop`. The add
   * button keeps a fixed id.
   */
  testId?: string;
  /** Draws a button in place of the photo. */
  isAddPicBtn?: boolean;
  btnTitle?: string;
  btnDisabled?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
  btnTitleStyle?: StyleProp<TextStyle>;
  btnIconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Of the box round the photo. */
  uploadImageContainer?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  placeholderStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

/** Lets the user take or choose a photo. Its owner sends it, and says when that succeeded. */
export function ImageUpload(props: ImageUploadProps) {
  const { photoOf, setImage, onUploadImage, enablePhotoLibrary, testId = '' } = props;
  const { imagePickerVisible, setImagePickerVisible, imageConfiguration } = useImageUpload();
  const openCamera = useCamera();
  const usablePicture = useUsablePicture();
  // Serves for opening and closing alike, since it flips the value seen by the current render.
  const toggleChoice = () => setImagePickerVisible(!imagePickerVisible);

  function receive(image: PickedImage) {
    setImage?.(image);
    onUploadImage?.(image.data);
  }
  // `photoOf` has to match the name given to `openCamera` below, as it is what ties a recovered
  // photo to this component.
  useLostPhoto(photoOf, receive);

  // Builds the handler for one source. The sheet is closed before the picker starts, and a null
  // result, such as a cancelled choice, ends here without a callback. Library pictures pass
  // through `usablePicture` first, while the camera's come from `openCamera`.
  const chooseFrom = (pick: () => Promise<PickedImage | null>) => async () => {
    toggleChoice();
    const image = await pick();
    if (image) receive(image);
  };

  return (
    <>
      {props.isAddPicBtn ? (
        <UploadButton {...props} onPress={toggleChoice} />
      ) : (
        <PhotoField {...props} onPress={toggleChoice} />
      )}
      <ImagePicker
        isVisible={imagePickerVisible}
        onRequestClose={toggleChoice}
        chooseGalleryImage={chooseFrom(async () => usablePicture(await imagePicker.openLibrary(imageConfiguration)))}
        chooseCameraImage={chooseFrom(() => openCamera(photoOf, imageConfiguration))}
        enablePhotoLibrary={enablePhotoLibrary}
        testId={testId}
      />
    </>
  );
}

/**
 * Both variants get all the props and the one tap handler, so neither knows about the sheet.
 */
interface PartProps extends ImageUploadProps {
  onPress: () => void;
}

function UploadButton({ btnTitle, btnDisabled, btnStyle, btnTitleStyle, btnIconStyle, onPress }: PartProps) {
  return (
    <ButtonRightArrow
      title={btnTitle}
      iconType={Icon.Types.AntDesign}
      iconName="camera"
      iconSize={18}
      hideShadow
      disabled={btnDisabled}
      style={btnStyle}
      titleStyle={btnTitleStyle}
      arrowRightStyle={btnIconStyle}
      testID="upload_photo_btn"
      viewTestID="upload_photo_btn"
      onPress={onPress}
    />
  );
}

/**
 * The photo and the title are separate touch targets with the same handler; only the first looks
 * at the two blocking props.
 */
function PhotoField(props: PartProps) {
  const { title, disabled = false, isImageUploadDateExpired = false, testId = '', onPress } = props;
  return (
    <>
      <View fsClass={props.fsClass} nativeID="__FS_NATIVEID" style={[styles.row, props.style]}>
        <TouchableOpacity
          testID={`vw_camera_Container${testId}`}
          disabled={disabled || isImageUploadDateExpired}
          onPress={onPress}
          style={[styles.box, props.uploadImageContainer]}
        >
          <Photo {...props} />
        </TouchableOpacity>
        {!!title && (
          <TouchableOpacity testID={`vw_title${testId}`} onPress={onPress} style={styles.titleBox}>
            <Title
              title={title}
              testID={title}
              style={props.titleContainerStyle}
              textStyle={[styles.title, props.titleStyle]}
            />
          </TouchableOpacity>
        )}
      </View>
      <SuccessModal
        show={props.openSuccessModal}
        title={props.successMsg}
        primaryBtnTitle={props.primaryBtnTitle}
        onClose={props.requestCloseSuccess}
        testID={`vw_success_modal_${testId}`}
      />
    </>
  );
}

function Photo({ imageURL, image, placeholderImage, imageStyle, placeholderStyle, testId = '' }: ImageUploadProps) {
  // `||` lets an empty `imageURL` give way to the picked file, which `??` would not. With both
  // present the stored address wins.
  const address = imageURL || image?.path;
  if (address) {
    return (
      <RemoteImage testID={`vw_user_image${testId}`} source={{ uri: address }} style={[styles.photo, imageStyle]} />
    );
  }
  // Reached only without any address; with no placeholder either, the camera icon is drawn.
  if (placeholderImage) {
    return (
      <RemoteImage
        testID={`vw_placeholder_image${testId}`}
        source={placeholderImage}
        style={[styles.photo, placeholderStyle]}
      />
    );
  }
  return <Icon type={Icon.Types.Feather} name="camera" style={styles.camera} testID={`vw_camera_icon${testId}`} />;
}
