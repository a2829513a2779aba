import { ChoiceSheet, type ChoiceSheetProps } from '@/components/molecules/ImagePicker/ChoiceSheet';

interface VistrelImagePickerProps extends ChoiceSheetProps {
  /** Empty for a slot without a photo. */
  imageURL?: string;
  chooseGalleryImage?: () => void;
  chooseImageViewer?: () => void;
  chooseImageDelete?: () => void;
  chooseCameraImage?: () => void;
  enablePhotoLibrary?: boolean;
  enablePreview?: boolean;
  enableDelete?: boolean;
  /** True offers the camera, in spite of its name. */
  disableTakePhoto?: boolean;
}

/** The choices of a photo slot. */
export function VistrelImagePicker({ enablePhotoLibrary = true, ...props }: VistrelImagePickerProps) {
  const offered = props.imageURL
    ? { view: props.enablePreview && props.chooseImageViewer, delete: props.enableDelete && props.chooseImageDelete }
    : {
        library: enablePhotoLibrary && props.chooseGalleryImage,
        camera: props.disableTakePhoto && props.chooseCameraImage,
      };
  return <ChoiceSheet {...props} offered={offered} />;
}
