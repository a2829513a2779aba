/*
 * Shows the loading spinner in its default type, then in its absolute type, then three times in
 * its compact type. Loading is fixed to true and withModal to false on all five, so no state or
 * button is needed to start them. The first two each sit in a frame view of their own, while the
 * compact ones share a row so that size and colour can be compared.
 */
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { color } from '@/theme';

export default function Loaders() {
  return (
    <>
      <Example name="The market's spinner">
        <View style={styles.spinnerFrame}>
          <Loader loading withModal={false} />
        </View>
      </Example>
      <Example name="Over what loads">
        <View style={styles.loaderFrame}>
          <Loader loading withModal={false} type={Loader.Types.ABSOLUTE} />
        </View>
      </Example>
      <Example name="In place: large, small, in another colour">
        <View style={styles.row}>
          <Loader loading withModal={false} type={Loader.Types.COMPACT} />
          <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.SMALL} />
          <Loader loading withModal={false} type={Loader.Types.COMPACT} indicatorColor={color._French_Violet} />
        </View>
      </Example>
    </>
  );
}
