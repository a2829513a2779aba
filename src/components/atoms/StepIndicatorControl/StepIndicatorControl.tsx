import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { color } from '@/theme';

import { StepContent } from './StepContent';
import { StepIndicator } from './StepIndicator';
import { StepMark, type StepperClass } from './StepMark';
import type { Step, StepIndicatorStyles } from './types';

interface StepIndicatorControlProps {
  stepData: Step[];
  /** All of them unless given. */
  stepCount?: number;
  /** The current position; the steps before it count as finished. */
  stepIndex?: number | null;
  alignIndicator?: 'vertical' | 'horizontal';
  customStyles?: StepIndicatorStyles;
  /** False leaves out the descriptions. */
  customLabel?: boolean;
  /** Draws marks in the circles, by `activeStep` and `stepperClass`. */
  stepIcon?: boolean;
  activeStep?: number;
  stepperClass?: StepperClass;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerMargin?: StyleProp<ViewStyle>;
  /** The spacing of the steps of a split order. */
  isSplit?: boolean;
  /** The spacing of the steps where the store has a rule for splitting. */
  isSplitRule?: boolean;
}

const defaultLook: StepIndicatorStyles = {
  size: 25,
  fill: { unfinished: color._ProgressBar_fill },
  separator: { unfinished: color._fff },
  labelColor: { unfinished: color._Modal_Gradient_Finish },
  labelAlign: 'left',
};

/** The steps of something that takes several, such as an order's way to the store. */
export function StepIndicatorControl({
  stepData,
  stepCount = stepData.length,
  stepIndex,
  alignIndicator = 'horizontal',
  customStyles = defaultLook,
  customLabel = true,
  stepIcon = false,
  activeStep,
  stepperClass,
  labelStyle,
  labelContainerStyle,
  containerStyle,
  containerMargin,
  isSplit,
  isSplitRule,
}: StepIndicatorControlProps) {
  return (
    <View style={[containerStyle, containerMargin]}>
      <StepIndicator
        stepCount={stepCount}
        currentPosition={stepIndex}
        isVertical={alignIndicator === 'vertical'}
        look={customStyles}
        renderStep={
          stepIcon
            ? position => <StepMark position={position} activeStep={activeStep} stepperClass={stepperClass} />
            : undefined
        }
        renderLabel={(position, state) => {
          const label = stepData[position]?.label;
          if (label === undefined) return null;
          return customLabel ? (
            <StepContent
              label={label}
              position={position}
              stepData={stepData}
              isSplit={isSplit}
              isSplitRule={isSplitRule}
              labelStyle={labelStyle}
              containerStyle={labelContainerStyle}
            />
          ) : (
            <Text
              style={{
                color: customStyles.labelColor?.[state],
                fontSize: customStyles.labelSize,
                fontFamily: customStyles.labelFont,
                textAlign: customStyles.labelAlign,
              }}
            >
              {label}
            </Text>
          );
        }}
      />
    </View>
  );
}
