import { Fragment, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Copyright } from '@/components/atoms/Copyright';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { identified } from '@/components/atoms/identified';
import { RowSection } from '@/components/atoms/RowSection';
import { Text } from '@/components/atoms/Text';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { useEnv } from '@/config/build';
import { LanguagePicker } from '@/content/components/LanguagePicker';
import { type AccountMenuInput, useAccountMenu } from '@/features/account/hooks/useAccountMenu';
import { useHasHelpButton } from '@/features/support/hooks/useHelpBottomSheet';

import { Arrow } from './icons';
import { LogOutConfirmation } from './LogOutConfirmation';
import { styles } from './styles';

interface AccountMenuProps extends AccountMenuInput {
  /**
   * Runs after the user has confirmed, not on the press of the log-out row.
   */
  onLogoutClick: () => void;
}

/** Everything that can be done for the account, down to leaving it. */
export function AccountMenu({ onLogoutClick, ...input }: AccountMenuProps) {
  // Shared by the menu, which sets it through the log-out row, and the dialog, which clears it on
  // yes as well as on cancel.
  const [isLeaving, setLeaving] = useState(false);
  const sections = useAccountMenu(input, () => setLeaving(true));
  const { VERSION_NAME } = useEnv();
  const { translate: texts } = input;

  // `useHasHelpButton` is a hook although it stands inside the JSX, so it must run on every render
  // and can't move behind a condition or an early return. When it gives false,
  // `contentContainerStyle` is false too, which React Native ignores.
  return (
    <>
      <ScrollView
        style={styles.menu}
        contentContainerStyle={useHasHelpButton() && styles.roomForHelpButton}
        showsVerticalScrollIndicator={false}
      >
        {sections.map(({ id, title, rows }, index) => (
          <Fragment key={id}>
            {index > 0 && <ItemSeparator style={styles.separator} />}
            <View style={styles.section}>
              <Text {...identified('account_menu_list_header')} style={styles.title}>
                {title}
              </Text>
              {rows.map(row => (
                <RowSection
                  key={row.id}
                  name={row.name}
                  Image={row.Image}
                  ArrowIcon={Arrow}
                  onPress={row.onPress}
                  testID={`${row.name}_account_menu_row_section`}
                  accessibilityLabel={`${row.name}_account_menu`}
                />
              ))}
            </View>
          </Fragment>
        ))}
        <LanguagePicker titleStyle={styles.language} />
        <Copyright
          separator
          title={`${texts.AccountView_version} ${VERSION_NAME}`}
          copyRightText={texts.AccountView_copyright_information}
        />
        <PrivacyPolicyFooter isBorderVisible={false} />
      </ScrollView>
      <LogOutConfirmation visible={isLeaving} onClose={() => setLeaving(false)} onConfirm={onLogoutClick} />
    </>
  );
}
