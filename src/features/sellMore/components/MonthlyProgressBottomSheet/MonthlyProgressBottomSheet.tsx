/*
 * Shows a sheet with an average and, below it, a wrapping grid with one box for each month.
 * Visibility belongs to the caller: the close button and the sheet's own wish to close both end in
 * onCloseModal, and nothing here hides the sheet. The texts arrive ready for display, except the
 * names of the months, which are translated here.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { BottomSheet } from '@/components/atoms/BottomSheet';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import type { DisplayTarget } from '@/features/activities/types';
import { useMonthlyProgressSheet } from '@/features/sellMore/hooks/useMonthlyProgressSheet';

import { styles } from './styles';

interface MonthlyProgressProps {
  visible: boolean;
  onCloseModal: () => void;
  headerText: string;
  headerSubTitle: string;
  averageLabel: string;
  /**
   * Shown as 0 when it is missing, 0 or an empty string.
   */
  average?: number | string;
  /** Of a month without a figure, or with 0. */
  pendingLabel: string;
  /**
   * When it is missing the grid stays empty, while the average is still shown.
   */
  data: DisplayTarget['monthList'];
}

/** What was counted on the cooler's shelves, month by month. */
export function MonthlyProgressBottomSheet({ visible, onCloseModal, ...sheet }: MonthlyProgressProps) {
  const { getMonthNamesTranslations } = useMonthlyProgressSheet();

  // The value passed to setVisible is dropped, so any call of it counts as closing.
  return (
    <BottomSheet visible={visible} setVisible={() => onCloseModal()} bottomSheetContainer={styles.sheet}>
      <TouchableOpacity
        {...identified('trouble_login_close_button')}
        hitSlop={12}
        style={styles.close}
        onPress={() => onCloseModal()}
      >
        <Icon type={Icon.Types.Ionicons} name="close" size={24} testID="icn_bottom_sheet_close_button_icon" />
      </TouchableOpacity>
      <Text testID="bottom_header_text" style={styles.title} value={sheet.headerText} />
      <Text testID="bottom_header_text" style={styles.text} value={sheet.headerSubTitle} />
      <WavyBorder style={styles.border} />
      <ScrollView bounces={false}>
        <View style={styles.average}>
          <Text testID="bottom_header_text" style={styles.text} value={`${sheet.averageLabel}:`} />
          <Text testID="bottom_header_text" style={[styles.text, styles.bold]} value={sheet.average || '0'} />
        </View>
        <View style={styles.months}>
          {sheet.data?.map(({ month, actualAmount }, index) => {
            // Tells a count of 0 from no count at all. With 12 the box is highlighted and shows
            // 12; with 0 it is highlighted but shows the pending label, as 0 is falsy; with null
            // it shows that label without the highlight.
            const isRecorded = actualAmount !== null && actualAmount !== undefined;
            // The bold style comes second, so that its colour wins over the one of boxText.
            const look = [styles.boxText, isRecorded && styles.bold];
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a long challenge has a month twice.
              <View key={index} style={[styles.box, isRecorded && styles.recorded]}>
                <Text style={look} value={getMonthNamesTranslations(String(month).toLowerCase())} />
                <Text style={look} value={actualAmount || sheet.pendingLabel} />
              </View>
            );
          })}
        </View>
      </ScrollView>
    </BottomSheet>
  );
}
