import { useMemo } from 'react';

import type { AppImagesId } from '@/config/constants/images';
import { ContentTag } from '@/config/content/contentTags';
import { useAppSelector } from '@/state/hooks';

type ImageId = (typeof AppImagesId)[keyof typeof AppImagesId];

/** The pictures that the content service delivers for the app itself. */
export function useAppImage() {
  const images = useAppSelector(
    state => state.global.htmlContentData.find(entry => entry.tags.includes(ContentTag.APP_IMAGES))?.images,
  );
  return useMemo(
    () => ({
      /** The picture's address, null without one. */
      getAppImagesById: (id: ImageId) => images?.find(image => image.id === id)?.image ?? null,
    }),
    [images],
  );
}
