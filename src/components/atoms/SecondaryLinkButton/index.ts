export { SecondaryLinkButton, type SecondaryLinkButtonProps } from './SecondaryLinkButton';
