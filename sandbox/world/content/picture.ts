/** A drawing of `sandbox/pictures`, by the name of its file. An answer that holds it goes through `answerWithPictures`. */
export const picture = (name: string): string => `/pictures/${name}.svg`;

/** A product's drawing for the card of a category. */
export const categoryPicture = (name: string): string => `${picture(name)}?page=wide`;
