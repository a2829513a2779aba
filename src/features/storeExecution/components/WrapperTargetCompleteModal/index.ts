export { WrapperTargetCompleteModal } from './WrapperTargetCompleteModal';
