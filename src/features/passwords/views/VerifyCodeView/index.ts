export { VerifyCodeView } from './VerifyCodeView';
