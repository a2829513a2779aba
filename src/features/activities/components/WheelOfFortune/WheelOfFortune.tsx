import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Image, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { FastImage } from '@/components/atoms/FastImage';
import { endAngle, knobAngle, winnerAt } from '@/features/activities/games/wheel';
import { images } from '@/resources/images';
import { color } from '@/theme';

import { Slices, type WheelSegment } from './Slices';
import { styles } from './styles';

export interface WheelHandle {
  /** Turns from the beginning and comes to rest on that slice, counted from 0. */
  spinTo(index: number): void;
}

interface WheelOfFortuneProps {
  ref?: Ref<WheelHandle>;
  options: {
    /** Clockwise from the top. */
    data: readonly WheelSegment[];
    /** The rim is a little wider, the disc a little narrower. */
    width: number;
    /** Of a spin, in milliseconds: whole seconds, or the wheel stops elsewhere. */
    duration?: number;
    knobSize?: number;
  };
  getWinner: (point: number, index: number) => void;
}

/** The turn and the knob's swing run beside React, which draws nothing until the wheel has stopped. */
export function WheelOfFortune({ ref, options, getWinner }: WheelOfFortuneProps) {
  const { data, width, knobSize = 20 } = options;
  const duration = options.duration || 10_000;
  const slices = data.length;
  const angle = useSharedValue(0);
  const [spin, setSpin] = useState<{ end: number }>();

  useImperativeHandle(ref, () => ({ spinTo: index => setSpin({ end: endAngle(index, slices, duration) }) }), [
    slices,
    duration,
  ]);

  const tellWinner = useEffectEvent((end: number) => {
    const index = winnerAt(end, slices);
    getWinner(data[index]?.point ?? 0, index);
  });
  useEffect(() => {
    if (!spin) return;
    const finish = () => tellWinner(spin.end);
    angle.value = 0;
    angle.value = withTiming(spin.end, { duration, easing: Easing.inOut(Easing.ease) }, hasFinished => {
      if (hasFinished) scheduleOnRN(finish);
    });
    return () => cancelAnimation(angle);
  }, [spin, angle, duration]);

  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  const swung = useAnimatedStyle(() => ({ transform: [{ rotate: `${knobAngle(angle.value, slices)}deg` }] }));

  const rim = { width: width + 25, height: width + 25 };
  return (
    <View testID="wheel_of_fortune" style={[styles.wheel, rim]}>
      <FastImage isSourceVisible source={images.Wheel_SuperFast} imageWrapperStyle={[styles.rim, rim]} />
      <Animated.View testID="wheel_of_fortune_disc" style={turned}>
        <Slices data={data} width={width} />
      </Animated.View>
      <Animated.View style={[styles.knob, { top: -knobSize, width: knobSize, height: knobSize * 2 }, swung]}>
        <Image
          source={images.knob}
          tintColor={color._FFE14A}
          style={[styles.knobPicture, { width: knobSize, height: (knobSize * 93) / 60 }]}
        />
      </Animated.View>
    </View>
  );
}
