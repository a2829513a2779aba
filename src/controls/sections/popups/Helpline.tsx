/*
 * Shows the helpline card three times within `InMarket`: with its defaults, with `backgroundType`
 * 1, and with the flag for an error about the kind of delivery. The three share the style `wide`.
 */
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/sections/styles';

export default function Helpline() {
  return (
    <InMarket>
      <Example name="White">
        <HelplineCard containerStyle={styles.wide} />
      </Example>
      <Example name="Blue">
        <HelplineCard backgroundType={1} containerStyle={styles.wide} />
      </Example>
      <Example name="When a kind of delivery can't be ordered">
        <HelplineCard helplineRouteTypeErrorText containerStyle={styles.wide} />
      </Example>
    </InMarket>
  );
}
