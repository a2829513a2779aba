import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';

import { styles } from './styles';

interface CustomKeyboardAvoidingViewProps {
  /** False leaves its children as they are while the keyboard is open. */
  enabled?: boolean;
  children?: ReactNode;
}

/** Keeps what can be typed into above the keyboard, wherever on the screen it begins. */
export function CustomKeyboardAvoidingView({ enabled, children }: CustomKeyboardAvoidingViewProps) {
  const frame = useRef<View>(null);
  // The platform's view reckons from its parent, which can stand below headers and tabs.
  const [top, setTop] = useState(0);
  return (
    <View
      ref={frame}
      style={styles.fill}
      onLayout={() => frame.current?.measure((_x, _y, _width, _height, _pageX, pageY) => setTop(pageY))}
    >
      <KeyboardAvoidingView
        enabled={enabled}
        behavior={isIPhone() ? 'padding' : 'height'}
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
