import { useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';
import { RevealField } from '@/hooks/forms/useFieldRef';
import { share } from '@/theme';

import { styles } from './styles';

type PageProps = Omit<ScrollViewProps, 'onScroll' | 'keyboardShouldPersistTaps'>;

interface FormScrollProps extends PageProps {
  /** Of a form with several: each begins at its top, and with fields of its own. */
  step?: string | number;
}

/** A field's title stands above it. */
const roomForTitle = share(12);

function Page(props: PageProps) {
  const frame = useRef<View>(null);
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);

  const reveal = useCallback((field: View) => {
    frame.current?.measure((_frameX, _frameY, _frameWidth, frameHeight, _framePageX, frameTop) =>
      field.measure((_x, _y, _width, height, _pageX, fieldTop) => {
        const top = fieldTop - frameTop;
        if (top >= roomForTitle && top + height <= frameHeight) return;
        page.current?.scrollTo({ y: Math.max(0, offset.current + top - roomForTitle) });
      }),
    );
  }, []);

  return (
    <RevealField value={reveal}>
      <View ref={frame} style={styles.frame}>
        <ScrollView
          {...props}
          ref={page}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
        />
      </View>
    </RevealField>
  );
}

/** A form on a page of its own: above the keyboard, and with its first faulty field in sight. */
export const FormScroll = ({ step, ...page }: FormScrollProps) => (
  <CustomKeyboardAvoidingView>
    <Page key={step} {...page} />
  </CustomKeyboardAvoidingView>
);
