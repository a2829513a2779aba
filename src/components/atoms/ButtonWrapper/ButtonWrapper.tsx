import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Makes a button of whatever it holds. */
export function ButtonWrapper(props: TouchableOpacityProps) {
  return <TouchableOpacity {...props} />;
}
