/*
 * Shows the tickets that useTicketList gives for a tab, or an empty view when there are none,
 * above a button that leads to a new ticket. Each ticket becomes a card with its dates already
 * formatted. A press hands the ticket to the hook's openTicket, and the popup follows the hook's
 * isPopupShown and detail until closeTicket is called.
 */
import { FlatList, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { SafeView } from '@/components/atoms/SafeView';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { CustomerSupportCard } from '@/features/support/components/tickets/CustomerSupportCard';
import { CustomerSupportPopup } from '@/features/support/components/tickets/CustomerSupportPopup';
import { ticketDate } from '@/features/support/components/tickets/ticketDate';
import { type TicketTab, useTicketList } from '@/features/support/hooks/tickets/useTicketList';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

/** The store's tickets of one status, and the way to a new one. */
export function TicketList({ cardIdPrefix = '', ...tab }: TicketTab & { cardIdPrefix?: string }) {
  const { CustomerSupportTab: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { RedirectToView } = useNavigate();
  // cardIdPrefix has been taken out of tab, so the hook gets only the tab's own settings. The
  // prefix goes into test ids alone: with "a-", ticket 7 becomes "a-7".
  const list = useTicketList(tab);

  // Rows win over the load state: while there are tickets they stay on screen, and loadState
  // matters only to the empty view. ticketDate turns a missing closeDate into undefined, so the
  // card does not turn grey and leaves that date out. The key is made a string because FlatList
  // expects string keys. The popup stays mounted and is switched by visible, so list.detail has to
  // be an object even when no ticket is open.
  return (
    <SafeView testID="vw_customerSupportList_container" style={styles.screen}>
      {list.customerSupportList.length > 0 ? (
        <FlatList
          testID="vw_sectionList_customer_support_list"
          data={list.customerSupportList}
          keyExtractor={({ ticketId }) => String(ticketId)}
          renderItem={({ item }) => (
            <CustomerSupportCard
              title={list.titleOf(item)}
              createdDate={ticketDate(item.createdDate)}
              closeDate={ticketDate(item.closeDate)}
              currentLanguageCode={list.currentLanguageCode}
              testID={`${cardIdPrefix}${item.ticketId}`}
              onPress={() => list.openTicket(item)}
            />
          )}
          refreshing={list.isRefreshing}
          onRefresh={list.handlePullToRefresh}
          contentContainerStyle={styles.rows}
        />
      ) : (
        <View style={styles.empty}>
          <EmptyList loadState={list.loadState}>
            <EmptyResult
              imageSource={getAppImagesById(AppImagesId.NoNotificationImage)}
              noResultTitle={texts.customerSupportNoTicket}
              imageStyle={styles.emptyPicture}
            />
          </EmptyList>
        </View>
      )}
      <View testID="vw_footerContainer" style={styles.footer}>
        <ButtonRightArrow
          title={texts.customerSupportNewButton}
          iconName="plus"
          style={styles.button}
          arrowRightContainerStyle={styles.buttonIcon}
          titleContainerStyle={styles.buttonTitle}
          testID="customer_support_modal_try_again"
          viewTestID="customer_support_modal_try_again"
          onPress={() => RedirectToView(views.customerService)}
        />
      </View>
      <CustomerSupportPopup visible={list.isPopupShown} item={list.detail} onCloseModal={list.closeTicket} />
    </SafeView>
  );
}
