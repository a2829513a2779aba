interface ContentImage {
  id?: string | number | null;
  image?: unknown;
}

export function getImageById<Image extends ContentImage>(id: Image['id'], images: readonly Image[] = []): Image[] {
  return images.filter(image => image.id === id);
}

interface LoyaltyContent<Image> {
  images?: readonly Image[] | null;
}

/** The picture of an announcement: nothing when it has none, null when there are no pictures at all. */
export function getAnnouncementsBannerImage<Image extends ContentImage>({
  loyaltyData = [],
  contentID = '',
}: {
  loyaltyData?: readonly LoyaltyContent<Image>[];
  contentID?: Image['id'];
}): Image['image'] | null | undefined {
  const images = loyaltyData.flatMap(content => content.images ?? []);
  return images.length > 0 ? images.find(({ id }) => id === contentID)?.image : null;
}
