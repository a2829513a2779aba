import { useState } from 'react';

import type { ImageConfiguration } from '@/platform/imagePicker';

const imageConfiguration: ImageConfiguration = { cropping: true, includeBase64: true };

/** What a field for a picture shows at the moment: the choice of camera and library, or a dialog of its own. */
export function useImageUpload() {
  const [imagePickerVisible, setImagePickerVisible] = useState(false);
  const [modalVisible, setModalVisible] = useState(false);
  return { imagePickerVisible, setImagePickerVisible, modalVisible, setModalVisible, imageConfiguration };
}
