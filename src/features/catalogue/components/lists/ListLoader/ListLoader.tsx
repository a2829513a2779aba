import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';

import { styles } from './styles';

/** Stands where a list is still to come. */
export function ListLoader() {
  return (
    <View style={styles.box}>
      <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
    </View>
  );
}
