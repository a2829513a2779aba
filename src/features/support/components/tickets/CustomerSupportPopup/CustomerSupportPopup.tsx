/*
 * Lays out one ticket in a modal: title, status, number and dates above the wavy border, then
 * provider, reason and comments below it. Dates and body parts whose value is missing are left out
 * together with their label. Line is the base text, Fact sets two of them side by side, and Block
 * puts a heading Line over its content. The owner decides on visibility and supplies the ticket.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Modal } from '@/components/atoms/Modal';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { CustomerSupportStatus } from '@/config/constants/account';
import { ProviderSelectionCard } from '@/features/support/components/tickets/ProviderSelectionCard';
import { ticketDate } from '@/features/support/components/tickets/ticketDate';
import { useProviderImage } from '@/features/support/hooks/tickets/useProviderImage';
import { hasStatus } from '@/features/support/tickets/ticketLists';
import type { SupportTicketDetail } from '@/features/support/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color } from '@/theme';

import { styles } from './styles';

interface CustomerSupportPopupProps {
  visible: boolean;
  onCloseModal: () => void;
  /**
   * Required even while the popup is hidden, since its fields are read on each render.
   */
  item: SupportTicketDetail;
}

/** All about one ticket. */
export function CustomerSupportPopup({ visible, onCloseModal, item }: CustomerSupportPopupProps) {
  const { CustomerSupportTab: texts, CreateSupportTranslation } = useTranslate();
  const { getProviderImage } = useProviderImage();
  // There are only two displays, so a ticket that does not have the open status is shown as
  // closed.
  const isOpen = hasStatus(item, CustomerSupportStatus.OPEN);

  // The dates are tested here although ticketDate copes with a missing one: it would give
  // undefined, and the label would still be drawn with nothing after it. The provider, reason and
  // comments are tested for the same reason, to keep a heading from standing alone.
  return (
    <Modal visible={visible} onCloseModal={onCloseModal} popUpBackgroundColor={color._F2F8FD} iconStyle={styles.close}>
      <Modal.Container containerStyle={styles.container}>
        <Modal.Header title={item.title} numberOfLines={3} adjustsFontSizeToFit={false} titleStyle={styles.title} />
        <View style={styles.status}>
          <View style={[styles.dot, isOpen && styles.openDot]} />
          <Line value={` ${isOpen ? texts.customerSupportOpenIssue : texts.customerSupportClosed}`} />
        </View>
        <Fact label={texts.customerSupportIssueNumber} value={item.id} />
        {!!item.createdDate && <Fact label={texts.customerSupportDateOpened} value={ticketDate(item.createdDate)} />}
        {!!item.closeDate && <Fact label={texts.customerSupportDateClosed} value={ticketDate(item.closeDate)} />}
        <WavyBorder style={styles.border} />
        <Modal.Body bodyStyle={styles.body}>
          {!!item.providerName && (
            <Block heading={CreateSupportTranslation.provider}>
              <ProviderSelectionCard
                title={item.providerName}
                categoryImage={getProviderImage(item.providerName)}
                useShadow={false}
              />
            </Block>
          )}
          {!!item.reason && (
            <Block heading={texts.customerSupportReason}>
              <Line style={styles.bold} value={item.reason} />
            </Block>
          )}
          {!!item.ticketComments && (
            <Block heading={texts.customerSupportComments}>
              <Line value={item.ticketComments} />
            </Block>
          )}
        </Modal.Body>
        <Modal.Footer />
      </Modal.Container>
    </Modal>
  );
}

/**
 * The given style comes after the base style and so can override it. Long values, the ticket's
 * comments included, are held to four lines.
 */
function Line({ style, value }: { style?: StyleProp<TextStyle>; value: ReactNode }) {
  return (
    <Text testID="customer_support_modal_help_text" numberOfLines={4} style={[styles.text, style]}>
      {value}
    </Text>
  );
}

/**
 * Adds the colon itself: the label "Number" with the value 7 reads "Number: 7", with only the 7 in
 * bold.
 */
function Fact({ label, value }: { label: string; value: ReactNode }) {
  return (
    <View style={styles.fact}>
      <Line value={`${label}: `} />
      <Line style={styles.bold} value={value} />
    </View>
  );
}

/**
 * Draws its heading whatever the children are, so the caller has to test the value first.
 */
function Block({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <Line style={styles.heading} value={heading} />
      {children}
    </View>
  );
}
