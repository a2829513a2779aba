/*
 * The form for a new support ticket: a topic, a provider, sometimes a reason, and a comment. The
 * state and the handlers come from useCreateSupport, and the view only lays them out and passes
 * each choice back. The hook also decides when the confirm button is enabled, when the loader runs
 * and when the success message is up.
 */
import { Image, type ImageRequireSource, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FormScroll } from '@/components/atoms/FormScroll';
import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { DropdownPicker } from '@/components/molecules/DropdownPicker';
import { EmptyList } from '@/components/molecules/EmptyList';
import { RadioCard } from '@/components/molecules/RadioCard';
import { Header } from '@/components/organisms/Header';
import { CommentField } from '@/features/support/components/CommentField';
import { MessageModal } from '@/features/support/components/MessageModal';
import { useCreateSupport } from '@/features/support/hooks/tickets/useCreateSupport';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/**
 * Used by the confirm button and again by the button of the success message, so while both are
 * rendered these ids don't point to a single one.
 */
const buttonIds = { testID: 'checkout_View_button', viewTestID: 'checkout_button' };

export function CustomerServiceView() {
  const { CreateSupportTranslation: texts } = useTranslate();
  const ticket = useCreateSupport();
  // What the two pickers have in common. It is spread before their own props, so a picker can
  // override a value by naming it.
  const picker = { placeholder: texts.select, showCloseIcon: true, showWavyBorderUnderTitle: true };

  // The empty state shows when either the topics or the providers are missing, so it can stand
  // above topics that did load. A topic counts as selected by identity: the hook has to hand back
  // the very object from its list, as a copy with the same issueTypeId would leave the card
  // unselected. The reason picker is mounted only while showReason holds. It confirms through a
  // button at its bottom, whereas the provider picker stays open on a choice. Closing the success
  // message by its button or in another way runs the same handler.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.header} />
      <FormScroll contentContainerStyle={styles.form}>
        <View>
          <Text style={styles.heading}>{texts.needHelp}</Text>
          {(ticket.issueTypes.length === 0 || ticket.businessUnitsWithImages.length === 0) && (
            <EmptyList isCompact loadState={ticket.loadState} />
          )}
          {ticket.issueTypes.map(issueType => (
            <RadioCard
              key={issueType.issueTypeId}
              selected={issueType === ticket.selectedIssueType}
              onPress={() => ticket.onIssueTypeSelect(issueType)}
            >
              <Text style={styles.choice}>{issueType.issueName}</Text>
            </RadioCard>
          ))}
        </View>
        <WavyBorder style={styles.border} />
        <Text style={styles.heading}>{texts.additionalInformation}</Text>
        <DropdownPicker
          {...picker}
          label={texts.selectProvider}
          modalTitle={texts.selectProviderHeader}
          items={ticket.businessUnitsWithImages}
          value={ticket.selectedBusinessUnit}
          onChange={ticket.onBusinessUnitSelect}
          RenderDropdownItem={Provider}
          keepOpenOnSelect
          testID="provider"
        />
        {ticket.showReason && (
          <DropdownPicker
            {...picker}
            label={texts.reason}
            modalTitle={texts.selectReason}
            items={ticket.reasonList}
            value={ticket.selectedReason}
            onChange={ticket.onReasonSelect}
            useManualBottomButton
            bottomButtonText={texts.select}
            testID="reason"
          />
        )}
        <CommentField
          title={texts.comments}
          placeholder={texts.enterComments}
          limitText={texts.charactersMax}
          value={ticket.comment}
          onChangeText={ticket.onTextChange}
          testID="txtInput_ticket_description"
        />
        <ButtonRightArrow
          {...buttonIds}
          title={texts.confirm}
          disabled={ticket.isButtonDisabled}
          onPress={ticket.onConfirmPress}
        />
      </FormScroll>
      <Loader loading={ticket.loading} />
      <MessageModal
        visible={ticket.showSuccessModal}
        title={texts.ticketCreatedHeader}
        message={texts.ticketCreatedLabel}
        buttonTitle={texts.close}
        buttonIds={buttonIds}
        onButtonPress={ticket.onCloseSuccessModal}
        onCloseModal={ticket.onCloseSuccessModal}
      />
    </SafeView>
  );
}

/**
 * Draws one provider in the picker, with its logo when there is one. It is declared outside the
 * view so that its identity stays the same between renders; declared inside, it would be a new
 * component type each time and its rows would mount anew. The double negation turns the image, a
 * number or null, into a boolean, since React Native can't render a bare 0 outside a Text.
 */
function Provider({ item }: { item: { label: string; image: ImageRequireSource | null; isSelected: boolean } }) {
  return (
    // The row around the card takes the press, on the radio button too.
    <View pointerEvents="none">
      <RadioCard
        selected={item.isSelected}
        withCard={false}
        style={styles.provider}
        containerStyle={styles.providerRow}
      >
        <Text style={styles.choice}>{item.label}</Text>
        {!!item.image && <Image source={item.image} resizeMode="contain" style={styles.logo} />}
      </RadioCard>
    </View>
  );
}
