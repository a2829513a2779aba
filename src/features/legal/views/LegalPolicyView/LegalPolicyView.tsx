/*
 * Lists the legal documents that useLegalPolicy supplies, one row each. Names and press handlers
 * come with the entries, so a new document needs no change here.
 */
import { Fragment } from 'react';

import { Icon, ItemSeparator, RowSection, SafeView, ScrollView, Text } from '@/components/atoms';
import { Header } from '@/components/organisms';
import { useLegalPolicy } from '@/features/legal/hooks/useLegalPolicy';
import { useTranslate } from '@/hooks';

import { styles } from './styles';

/**
 * Defined outside the view because it is handed on as a component: created inside, it would be a
 * new type on each render and React would mount it anew.
 */
const Arrow = () => <Icon type={Icon.Types.AntDesign} name="right" style={styles.arrow} testID="right_image" />;

/** The menu of the market's legal documents, with the cookie settings where there are some. */
export function LegalPolicyView() {
  const { legalPolicyContent } = useLegalPolicy();
  const { Translate } = useTranslate();

  // Separators go before each row but the first, so three documents get two. Row test IDs count
  // from 0.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={Translate.AccountView_legal_policy} />
      <ScrollView testID="1_legal_policy_section" bounces={false} showsVerticalScrollIndicator={false}>
        <Text testID="account_menu_list_header" />
        {legalPolicyContent.map(({ id, name, onPress }, index) => (
          <Fragment key={id}>
            {index > 0 && <ItemSeparator />}
            <RowSection name={name} ArrowIcon={Arrow} onPress={onPress} testID={`${index}_legal_policy_row_section`} />
          </Fragment>
        ))}
      </ScrollView>
    </SafeView>
  );
}
