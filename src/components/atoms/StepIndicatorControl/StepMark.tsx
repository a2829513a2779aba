import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { color } from '@/theme';

import { styles } from './styles';

/** How the step at the last mark stands. */
export type StepperClass = '' | 'error' | 'completed';

interface StepMarkProps {
  position: number;
  /** The last step with a mark; -1 for none. */
  activeStep?: number;
  stepperClass?: StepperClass;
}

/** What stands in a step's circle: a check, a cross, or the number of a step still to come. */
export function StepMark({ position, activeStep = -1, stepperClass = '' }: StepMarkProps) {
  const hasFailed = stepperClass === 'error';

  if (position <= activeStep) {
    const isDecided = position === activeStep && stepperClass !== '';
    return (
      <Icon
        type={Icon.Types.AntDesign}
        name={isDecided && hasFailed ? 'close' : 'check'}
        size={14}
        color={isDecided ? color._WHITE : color._0073DA}
        testID="icon_check_image"
      />
    );
  }
  if (hasFailed) {
    return <Icon type={Icon.Types.AntDesign} name="close" size={14} color={color._WHITE} testID="icon_close_image" />;
  }
  return (
    <Text accessible testID="step_icon_text" style={styles.number}>
      {position + 1}
    </Text>
  );
}
