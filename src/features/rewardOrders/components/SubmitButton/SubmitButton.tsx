/*
 * Wraps the common button with its enabled and disabled looks.
 */
import { Button } from '@/components/atoms/Button';

import { styles } from './styles';

interface SubmitButtonProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * onPress is called without arguments, so a handler with optional parameters never receives the
 * press event by mistake.
 */
export function SubmitButton({ disabled = false, onPress, ...button }: SubmitButtonProps) {
  return (
    <Button
      {...button}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.button, disabled && styles.disabled]}
      textStyle={disabled ? styles.disabledText : styles.text}
    />
  );
}
