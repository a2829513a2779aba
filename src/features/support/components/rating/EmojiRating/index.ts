export { EmojiButton } from './EmojiButton';
export { EmojiRating } from './EmojiRating';
