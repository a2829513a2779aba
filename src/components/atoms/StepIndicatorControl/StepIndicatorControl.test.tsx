/*
 * Checks which mark or number stands in each circle for a given `activeStep` and `stepperClass`.
 * The icon is replaced by a text of its name and colour, so that one string shows both choices.
 */
import { render, screen } from '@testing-library/react-native';

import { color } from '@/theme';

import { StepIndicatorControl } from './StepIndicatorControl';

const stepData = [{ label: 'Photo' }, { label: 'Send' }, { label: 'Result' }];
const check = { name: 'check', color: color._0073DA };
const whiteCheck = { name: 'check', color: color._WHITE };
const cross = { name: 'close', color: color._WHITE };

// Jest lifts this call above the imports, so the factory has to fetch `Text` for itself.
jest.mock('@/components/atoms/Icon', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  const Icon = ({ name, color }: { name: string; color: string }) => <Text testID="mark">{`${name} ${color}`}</Text>;
  return { Icon: Object.assign(Icon, { Types: {} }) };
});

// `marks` are in the order of the steps, and marks and numbers add up to three. In the fourth case
// step 0 keeps its check, step 1 has failed, and step 2 gets a cross instead of its number.
test.each([
  { activeStep: -1, stepperClass: '', marks: [], numbers: 3 },
  { activeStep: 0, stepperClass: '', marks: [check], numbers: 2 },
  { activeStep: 2, stepperClass: 'completed', marks: [check, check, whiteCheck], numbers: 0 },
  { activeStep: 1, stepperClass: 'error', marks: [check, cross, cross], numbers: 0 },
  { activeStep: -1, stepperClass: 'error', marks: [cross, cross, cross], numbers: 0 },
] as const)('marks up to step $activeStep, state "$stepperClass"', ({ activeStep, stepperClass, marks, numbers }) => {
  render(<StepIndicatorControl stepData={stepData} stepIcon activeStep={activeStep} stepperClass={stepperClass} />);
  const drawn = screen.queryAllByTestId('mark').map(mark => mark.props.children);
  expect(drawn).toEqual(marks.map(mark => `${mark.name} ${mark.color}`));
  expect(screen.queryAllByTestId('step_icon_text')).toHaveLength(numbers);
});
