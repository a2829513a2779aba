/*
 * Shows the helpline card in three variants: plain, with backgroundType 1, and with the route type
 * error switched on. One InMarket around them lets them share the market's texts and flags.
 */
import { Example } from '@/app/controls/Example';
import { InMarket } from '@/app/controls/InMarket';
import { HelplineCard } from '@/components/molecules/HelplineCard';

import { styles } from './styles';

/**
 * Has to be the default export, because `lazy` in the list of sections draws the default of the
 * module it imports.
 */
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
