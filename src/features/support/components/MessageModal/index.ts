export { MessageModal, MessageModalIconKind } from './MessageModal';
