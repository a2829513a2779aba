import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { H6 } from '@/components/atoms/H6';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface FormStepProps {
  title?: string;
  titleTestID?: string;
  subTitle?: string;
  subTitleTestID?: string;
  /** Stands in place of title and sub-title. */
  header?: ReactNode;
  /** False for a step whose screen has a heading of its own. */
  hasBorder?: boolean;
  /** The fields. */
  children: ReactNode;
  buttonTitle: string;
  buttonTestID?: string;
  canSubmit: boolean;
  onSubmit: () => void;
  testID?: string;
}

/** One step of a flow: what it is about, what to fill in, and the button that leads on once that is right. */
export function FormStep({ title, subTitle, header, hasBorder = true, testID, canSubmit, ...props }: FormStepProps) {
  return (
    <View testID={testID} style={styles.step}>
      {header}
      {!header && !!title && (
        <H6 testID={props.titleTestID} style={styles.title}>
          {title}
        </H6>
      )}
      {!header && !!subTitle && (
        <Text testID={props.subTitleTestID} style={styles.subTitle}>
          {subTitle}
        </Text>
      )}
      {hasBorder && <WavyBorder style={styles.border} />}
      <View style={styles.fields}>{props.children}</View>
      <View style={styles.button}>
        <ButtonRightArrow
          title={props.buttonTitle}
          disabled={!canSubmit}
          onPress={props.onSubmit}
          touchableOpacityTestID={props.buttonTestID}
        />
      </View>
    </View>
  );
}
