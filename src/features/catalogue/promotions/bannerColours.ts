/** How the content service lists the styles of a banner. */
type StyleList = readonly { key: string; value: string }[];

/** The first style in the list that has one of the names. */
const styleOf = (styles: StyleList, ...names: string[]) => styles.find(({ key }) => names.includes(key))?.value;

export function getPromotionBannerColors(styles: StyleList) {
  const backgroundColor = styleOf(styles, 'background-color') ?? '';
  return {
    backgroundColor,
    textColor: styleOf(styles, 'textColor'),
    subTitleColor: styleOf(styles, 'subTitleColor'),
    isTransparent: ['', 'transparent', '#ffffff'].includes(backgroundColor.trim()),
  };
}

export const getAnnouncementsBannerColors = (styles: StyleList) => ({
  backgroundColor: styleOf(styles, 'background', 'background-color'),
  textColor: styleOf(styles, 'title_color', 'textColor'),
  subTitleColor: styleOf(styles, 'description_color', 'subTitleColor'),
});
