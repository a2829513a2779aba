import type { Ref } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/useTranslate';

import { styles } from './styles';

interface ImagePickerProps {
  isVisible?: boolean;
  /** Cancel, the system's back or a tap beside the sheet. */
  onRequestClose?: () => void;
  chooseGalleryImage?: () => void;
  chooseCameraImage?: () => void;
  enablePhotoLibrary?: boolean;
  /** Ends every name under which tests and screen readers find the sheet's parts. */
  testId?: string;
  onRef?: Ref<View>;
}

/** The choice between photo library and camera. It only tells what was tapped. */
export function ImagePicker({
  isVisible = false,
  onRequestClose,
  chooseGalleryImage,
  chooseCameraImage,
  enablePhotoLibrary = true,
  testId = '',
  onRef,
}: ImagePickerProps) {
  const { Translate: texts } = useTranslate();
  const named = (id: string) => ({ testID: id + testId, accessibilityLabel: id + testId });
  const close = () => onRequestClose?.();

  return (
    <BottomSheetModal
      testID={`vw_image_picker_modal${testId}`}
      isVisible={isVisible}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <View ref={onRef} {...named('vw_image_picker_view')}>
        <View {...named('vw_modal_container')}>
          <View {...named('vw_modal_body')} style={styles.body}>
            <View {...named('vw_modal_card')} style={styles.card}>
              {enablePhotoLibrary && (
                <>
                  <TouchableOpacity
                    {...named('vw_choose_gallery_image')}
                    style={styles.button}
                    onPress={() => chooseGalleryImage?.()}
                  >
                    <Text {...named('vw_photo_library_text')} style={styles.text}>
                      {texts.Profile_photo_library}
                    </Text>
                  </TouchableOpacity>
                  <ItemSeparator />
                </>
              )}
              <TouchableOpacity
                {...named('vw_choose_camera')}
                style={styles.button}
                onPress={() => chooseCameraImage?.()}
              >
                <Text {...named('vw_take_photo_text')} style={styles.text}>
                  {texts.Profile_take_photo}
                </Text>
              </TouchableOpacity>
            </View>
            <TouchableOpacity {...named('vw_cancel_button')} style={[styles.card, styles.button]} onPress={close}>
              <Text {...named('vw_cancel_button_text')} style={[styles.text, styles.cancel]}>
                {texts.Profile_cancel}
              </Text>
            </TouchableOpacity>
          </View>
        </View>
      </View>
    </BottomSheetModal>
  );
}
