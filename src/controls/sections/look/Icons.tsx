/*
 * Shows the icons the app can draw: one from each listed set, one icon in three sizes and colours,
 * and the app's own. The first two groups are written out by hand, while the last is read from
 * appIcons, so a name added there turns up here without a change.
 */
import { View } from 'react-native';

import { CustomIcon } from '@/components/atoms/CustomIcon';
import { Icon } from '@/components/atoms/Icon';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { appIcons } from '@/resources/fonts/iconNames';
import { color } from '@/theme';

/**
 * A name counts only within its set: "basket" is asked of SimpleLineIcons and "store" of
 * FontAwesome5. When changing a type, check that the new set has that name too. The names in
 * appIcons serve as keys, so they must not repeat.
 */
export default function Icons() {
  const { Types } = Icon;
  return (
    <>
      <Example name="One of each set">
        <View style={styles.row}>
          <Icon type={Types.MaterialCommunityIcons} name="lock-reset" />
          <Icon type={Types.MaterialIcons} name="access-time" />
          <Icon type={Types.Ionicons} name="checkmark-circle-outline" />
          <Icon type={Types.Feather} name="download" />
          <Icon type={Types.FontAwesome} name="trash-o" />
          <Icon type={Types.FontAwesome5} name="store" />
          <Icon type={Types.AntDesign} name="arrowright" />
          <Icon type={Types.Entypo} name="chevron-down" />
          <Icon type={Types.SimpleLineIcons} name="basket" />
          <Icon type={Types.Octicons} name="check" />
          <Icon type={Types.Foundation} name="star" />
          <Icon type={Types.EvilIcons} name="chevron-right" />
          <Icon type={Types.FontAwesome6} name="arrow-up-right-from-square" />
        </View>
      </Example>
      <Example name="Size and colour">
        <View style={styles.row}>
          <Icon type={Types.Ionicons} name="heart" size={16} color={color._DA291C} />
          <Icon type={Types.Ionicons} name="heart" size={32} color={color._0073DA} />
          <Icon type={Types.Ionicons} name="heart" size={48} color={color._Primary_Yellow} />
        </View>
      </Example>
      <Example name="The app's own">
        <View style={styles.row}>
          {appIcons.map(name => (
            <CustomIcon key={name} name={name} size={28} />
          ))}
        </View>
      </Example>
    </>
  );
}
