/*
 * Shows a text area with a length limit, one in its error state, and two forms of the photo
 * upload. The comment, the picked photo and the saved flag live in this component and are handed
 * down with their setters, so the inputs stay controlled from here.
 */
import { useState } from 'react';

import { TextArea } from '@/components/molecules/TextArea';
import { ImageUpload } from '@/components/organisms/ImageUpload';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import type { PickedImage } from '@/platform/imagePicker';

export default function TextsAndPhotos() {
  const [comment, setComment] = useState('');
  // Undefined until a photo is picked, which also decides the first upload's title. Both uploads
  // write to it, so a photo taken with the button example appears in the store example too.
  const [photo, setPhoto] = useState<PickedImage>();
  // Opens the success modal once onUploadImage is called, and has to go back to false on closing,
  // or the modal would stay open.
  const [isSaved, setSaved] = useState(false);
  return (
    <InMarket>
      <Example name="At most 60 characters">
        <TextArea
          label="Your comment"
          placeholder="Tell us what happened"
          length={60}
          value={comment}
          onChangeText={setComment}
          testID="comment"
        />
      </Example>
      <Example name="Wrong">
        <TextArea label="Your comment" placeholder="Tell us what happened" error />
      </Example>
      <Example name="Photo of the store">
        <ImageUpload
          photoOf="an example"
          image={photo}
          setImage={setPhoto}
          onUploadImage={() => setSaved(true)}
          title={photo ? 'Replace the photo' : 'Add a photo'}
          openSuccessModal={isSaved}
          successMsg="Your photo is saved"
          primaryBtnTitle="Continue"
          requestCloseSuccess={() => setSaved(false)}
          testId="_store"
        />
      </Example>
      <Example name="The same as a button, without the library">
        <ImageUpload
          photoOf="an example of a task"
          isAddPicBtn
          btnTitle="Take a photo"
          enablePhotoLibrary={false}
          setImage={setPhoto}
          testId="_task"
        />
      </Example>
    </InMarket>
  );
}
