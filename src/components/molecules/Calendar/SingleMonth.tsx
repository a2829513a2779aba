/*
 * Draws one month whose header holds two buttons, for the month and for the year, each of which
 * asks the owner to open its list. The displayed month, the marks and the state of the arrows come
 * in through the props, and presses go back out through the handlers there. Nothing is kept here.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { color } from '@/theme';

import { MonthGrid } from './MonthGrid';
import { styles } from './styles';
import type { CalendarProps } from './types';

/**
 * Only a drawing: it takes no presses itself, as the grid or the button round it does that.
 */
function Chevron({ to, disabled = false }: { to: 'down' | 'back' | 'forward'; disabled?: boolean }) {
  // `as const` keeps the type to the three possible names, such as `chevron-down`, in place of any
  // string.
  const name = `chevron-${to}` as const;
  const tint = disabled ? color._Disable_Buttons : color._0073DA;
  return <Icon type={Icon.Types.Ionicons} name={name} color={tint} style={styles.chevron} testID={`ic_${name}`} />;
}

/**
 * `testID` marks the touchable, while the title and the chevron inside are drawn the same for both
 * buttons.
 */
function ListButton({ title, onPress, testID }: { title: string; onPress: () => void; testID: string }) {
  return (
    <TouchableOpacity {...identified(testID)} style={styles.listButton} onPress={onPress}>
      <Text style={styles.monthTitle}>{title}</Text>
      <Chevron to="down" />
    </TouchableOpacity>
  );
}

/** In a low window, such as half of a screen, the month scrolls. */
export function SingleMonth(props: CalendarProps) {
  // Each flag is used twice: the grid needs it to stop the press, the chevron to change its tint.
  // Passing just one would leave the look and the behaviour of an arrow apart.
  const { dateFormatter, disableArrowLeft, disableArrowRight } = props;
  // The grid and both header titles use the same `current`, so they agree on the month.
  const { current, markedDates } = props.getCurrentValue();
  return (
    <ScrollView bounces={false}>
      <MonthGrid
        initialDate={current}
        markedDates={markedDates}
        maxDate={props.maxDate}
        onDayPress={props.setDay}
        onMonthChange={props.onMonthChange}
        disableArrowLeft={disableArrowLeft}
        disableArrowRight={disableArrowRight}
        renderArrow={side =>
          side === 'left' ? (
            <Chevron to="back" disabled={disableArrowLeft} />
          ) : (
            <Chevron to="forward" disabled={disableArrowRight} />
          )
        }
        renderHeader={() => (
          <View style={styles.listButtons}>
            <ListButton
              title={dateFormatter(current, 'MMMM')}
              onPress={props.onPressMonthDropDown}
              testID="Text_With_Icon_Month"
            />
            <ListButton
              title={dateFormatter(current, 'YYYY')}
              onPress={props.onPressYearnDropDown}
              testID="Text_With_Icon_Year"
            />
          </View>
        )}
      />
    </ScrollView>
  );
}
