/*
 * Shows progress bars and step indicators at several stages. Two state values drive the first
 * example: the button sets the target value, and the bar reports its animated value back, which
 * the heading prints. The remaining examples have fixed input, and the three marked indicators
 * differ by a class string from which step, fill and mark are chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { StepIndicatorControl } from '@/components/atoms/StepIndicatorControl';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { color, share } from '@/theme';

const afterOrder = [
  { label: 'Delivery', description: 'Tomorrow between 8:00 and 12:00' },
  { label: 'Payment', description: 'In cash, to the driver' },
  { label: 'Points', description: 'You get them when the order has arrived.' },
];

const photoSteps = [{ label: 'Take a photo' }, { label: 'Send it' }, { label: 'Result' }];

/**
 * Shared by the marked and the plain indicators. The marked ones spread it and add a fill, so a
 * change of size or separator here shows in both examples.
 */
const photoLook = {
  size: 28,
  separator: { finished: color._ProgressBar_fill, unfinished: color._C4CBD2 },
};

/**
 * The keys must match the three stepperClass values mapped below, since the fill is looked up by
 * class. The empty class is falsy, so it gets stepIndex 1 and activeStep 0, while 'completed' and
 * 'error' get 2 for both.
 */
const currentFills = { '': color._99C7F0, completed: color._success, error: color._DA291C };

export default function Progress() {
  // The button adds 30 and wraps at 120, so the target runs 40, 70, 100, 10 and back to 40. It
  // reaches the maximum of 100 exactly and never passes it.
  const [value, setValue] = useState(40);
  // Follows the animation and not the target, so it starts at 0 and is rounded for the heading, as
  // values on the way may be fractions.
  const [reached, setReached] = useState(0);
  return (
    <>
      <Example name={`On the way to 100: ${Math.round(reached)}`}>
        <ScaleProgressBar value={value} maxValue={100} onAnimatedValue={setReached} />
        <Button isTextButton title="Go on" onPress={() => setValue((value + 30) % 120)} testID="go_on" />
      </Example>
      <Example name="On a blue ground">
        <View style={styles.blue}>
          <ScaleProgressBar value={70} maxValue={100} type={ScaleProgressBar.Types.gradient} />
        </View>
      </Example>
      <Example name="What comes next">
        <View style={styles.blue}>
          <StepIndicatorControl stepData={afterOrder} alignIndicator="vertical" />
        </View>
      </Example>
      <Example name="Steps with marks: under way, accepted, refused">
        {(['', 'completed', 'error'] as const).map(stepperClass => (
          <StepIndicatorControl
            key={stepperClass}
            stepData={photoSteps}
            stepIndex={stepperClass ? 2 : 1}
            activeStep={stepperClass ? 2 : 0}
            stepperClass={stepperClass}
            stepIcon
            customStyles={{ ...photoLook, fill: { current: currentFills[stepperClass] } }}
            labelStyle={{ color: color._171717, fontSize: share(3.5) }}
            labelContainerStyle={styles.stepLabel}
          />
        ))}
      </Example>
      <Example name="Plain labels">
        <StepIndicatorControl stepData={photoSteps} stepIndex={0} customLabel={false} customStyles={photoLook} />
      </Example>
    </>
  );
}
