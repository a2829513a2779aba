/*
 * Draws a column of photo advice: a large sign, a heading and a row for each tip. `kind` picks an
 * entry of `looks`, and that entry sets the tint, both icons and the test id of the sign.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { color, SourceSansProBold, share } from '@/theme';

/**
 * `as const` keeps the icon names as literal types, and the keys serve as the type of `kind`, so a
 * new entry here is at once a permitted kind.
 */
const looks = {
  good: {
    tint: color._009639,
    sign: 'checkmark-circle',
    bullet: 'checkmark-circle-outline',
    signId: 'img_medium_check_image_1',
  },
  bad: { tint: color._error, sign: 'close-circle', bullet: 'close-circle-outline', signId: 'img_red_icon_1' },
} as const;

interface GuidelineColumnProps {
  kind: keyof typeof looks;
  title: string;
  tips: readonly string[];
  isHtml?: boolean;
}

/** What makes a good photo, or what spoils one. */
export function GuidelineColumn({ kind, title, tips, isHtml }: GuidelineColumnProps) {
  const { tint, sign, bullet, signId } = looks[kind];
  const tip = { fontSize: share(4), textAlign: 'left', color: tint } as const;
  // The spread comes first so that the heading keeps the tint but replaces the size, 4 by 4.5, and
  // the alignment, left by centre.
  const heading = { ...tip, fontFamily: SourceSansProBold, fontSize: share(4.5), textAlign: 'center' } as const;
  const draw = (value: string, look: typeof tip | typeof heading) =>
    isHtml ? <Text isHtml value={value} textStyle={look} /> : <Text value={value} style={look} />;

  // Rows are keyed by place, so two equal tips do not clash. Test ids count from 1 in the good
  // column and from 2 in the bad one: the first tips are `img_small_check_1` and
  // `img_red_alert_2`.
  return (
    <View style={styles.column}>
      <View {...identified(signId)} style={styles.sign}>
        <Icon type={Icon.Types.Ionicons} name={sign} size={48} color={tint} />
      </View>
      {draw(title, heading)}
      {[...tips.entries()].map(([place, text]) => (
        <View key={place} style={styles.row}>
          <View {...identified(kind === 'good' ? `img_small_check_${place + 1}` : `img_red_alert_${place + 2}`)}>
            <Icon type={Icon.Types.Ionicons} name={bullet} size={18} color={tint} />
          </View>
          <View style={styles.fill}>{draw(text, tip)}</View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: share(3), paddingHorizontal: share(2) },
  sign: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: share(1.5) },
  fill: { flex: 1 },
});
