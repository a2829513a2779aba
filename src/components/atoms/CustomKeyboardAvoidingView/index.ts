export { CustomKeyboardAvoidingView } from './CustomKeyboardAvoidingView';
