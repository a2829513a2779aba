/*
 * Turns two optional callbacks into the choices handed to a ChoiceSheet. With the photo library
 * switched off, `library` is false instead of a function, while `camera` is offered regardless.
 */
import { ChoiceSheet, type ChoiceSheetProps } from './ChoiceSheet';

interface ImagePickerProps extends ChoiceSheetProps {
  chooseGalleryImage?: () => void;
  chooseCameraImage?: () => void;
  enablePhotoLibrary?: boolean;
}

/** The choice between photo library and camera. */
export function ImagePicker({
  chooseGalleryImage,
  chooseCameraImage,
  enablePhotoLibrary = true,
  ...sheet
}: ImagePickerProps) {
  const offered = {
    library: enablePhotoLibrary && (() => chooseGalleryImage?.()),
    camera: () => chooseCameraImage?.(),
  };
  return <ChoiceSheet {...sheet} offered={offered} />;
}
