/*
 * Picks pictures, captions and button texts for the categories of racks and coolers. Within a
 * category, the image whose id contains "thumbnail" is set apart: it labels the card and is left
 * out of the detail screen.
 */
import { ContentTag } from '@/config/content/contentTags';
import type { TargetRack } from '@/features/activities/types';
import { getIsCoolerType } from '@/features/sellMore/targetKinds';
import type { DisplayCategory, RackPictures, Wording } from '@/features/sellMore/types';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

/**
 * Upper and lower case are alike here, so "A-Thumbnail" matches. An image without an id is an
 * ordinary picture.
 */
const isThumbnail = ({ id }: { id?: string }) => !!id?.toLowerCase().includes('thumbnail');

/** The thumbnail gives the card its label, and the first image its picture. */
export function categoryCard({ images }: DisplayCategory, language: string) {
  const thumbnail = images.find(isThumbnail);
  // The thumbnail's own image only decides whether the card gets a picture. The one shown is the
  // first of the list, and without a thumbnail image there is none.
  return { label: textIn(thumbnail?.imageText, language), picture: thumbnail?.image ? images[0]?.image : undefined };
}

export function categoryDetail(category: DisplayCategory, { racks, language }: Wording) {
  const isCoolers = category.id === ContentTag.COOLERS_DISPLAY;
  const values = { displayType: isCoolers ? racks.Coolers : racks.Racks };
  return {
    title: textIn(category.title, language),
    rackCardItems: category.images.filter(image => !isThumbnail(image)),
    subtitle: getMessageFromTemplate(racks.RacksAndCoolerDetailSubTitle, values),
    description: getMessageFromTemplate(racks.RacksAndCoolerDescription, values),
    button: isCoolers ? racks.CoolerDetailButtonText : racks.RacksAndCoolerDetailButtonText,
  };
}

/**
 * The id must match the tag exactly, so "Cooler-Displays" gets the button for racks unless its
 * target type is a cooler.
 */
export const getButtonTitle = ({ id, targetType }: RackPictures, { racks }: Wording) =>
  id === ContentTag.COOLERS_DISPLAY || getIsCoolerType(targetType)
    ? racks.RacksAndCoolerCarouselButton
    : racks.RackDetailsCarouselButton;

/** On the screen of pictures. A card in a list prefers the other field of each pair. */
export const slideOf = (rack: TargetRack | undefined, language: string) => ({
  address: rack?.image ?? rack?.imageUrl,
  caption: textIn(rack?.imageText, language) || textIn(rack?.title, language),
});
