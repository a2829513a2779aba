/*
 * Lays out the full-screen message for both the popup and the route: header, picture and messages,
 * then a footer with up to two buttons and a helpline card. Nearly everything comes straight from
 * the props. The exceptions are the confetti, decided once per mount, and the button handlers,
 * which are wrapped by one shared answer function before the buttons get them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Modal } from '@/components/atoms/Modal';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { useOneAnswer } from '@/hooks/timing/useOneAnswer';

import { Confetti } from './Confetti';
import { Messages } from './Messages';
import { styles } from './styles';
import type { ConfirmationModalProps } from './types';

/** Title, picture, messages and buttons of the full-screen message. */
export function ContentView(props: ConfirmationModalProps) {
  // The default of false counts for the confetti alone: without visible there is none, even with
  // enableConfetti. The answers read props.visible again, where a missing value counts as true.
  const { imgSourceUrl, source, visible = false, enableConfetti = false } = props;
  // Each showing draws the content anew. Confetti that is turned on later waits for the next one.
  const [hasConfetti] = useState(visible && enableConfetti);
  // A dialog's route has no `visible`: it is there or not.
  const answer = useOneAnswer(props.visible ?? true);

  // In both buttons the wrapped handler has to follow the spread of props, or the raw one from the
  // props would replace it and bypass answer. The picture of the app's own shows only without an
  // address; an empty imgSourceUrl counts as none. An empty footerText leaves the second button
  // out.
  return (
    <>
      <Modal.Container testId={props.testID}>
        <Modal.Header
          title={props.headerText}
          decoratedTitle={props.decoratedTitle}
          numberOfLines={props.titleLines}
          headerStyle={props.headerStyle}
          titleStyle={[styles.title, props.titleStyle]}
          decoratedTitleStyle={props.decoratedTitleStyle}
        />
        <Modal.Body>
          <FastImage
            imagePath={imgSourceUrl}
            source={source}
            isSourceVisible={!imgSourceUrl && !!source}
            imageWrapperStyle={[styles.image, props.imageStyle]}
            testID="confirmation_modal_image"
          />
          <Messages {...props} />
        </Modal.Body>
        <Modal.Footer footerStyle={[styles.footer, props.footerContainer]}>
          <ConfirmButton {...props} onConfirm={answer(props.onConfirm)} />
          {!!props.footerText && <SecondButton {...props} onFooterLinkBtnPress={answer(props.onFooterLinkBtnPress)} />}
          {props.showHelpLineBanner && (
            <View style={[styles.helpline, props.helpBannerStyle]}>
              <HelplineCard
                containerStyle={styles.helplineCard}
                textStyle={styles.helplineText}
                helplineMainContainerStyle={props.helplineMainContainerStyle}
              />
            </View>
          )}
        </Modal.Footer>
      </Modal.Container>
      {hasConfetti && <Confetti />}
    </>
  );
}

/**
 * Draws the main button. Its onConfirm arrives already wrapped by ContentView, so it can be handed
 * to the button as it is. The rest of the props are gathered in looks, from which each branch
 * takes its own styles.
 */
function ConfirmButton({
  confirmationText,
  onConfirm,
  buttonWithRightArrow = false,
  ...looks
}: ConfirmationModalProps) {
  // The arrow variant ignores tryAgainBtnStyle and tryAgainBtnTxt; it has separate style props for
  // the button, the title and the arrow.
  if (buttonWithRightArrow) {
    return (
      <ButtonRightArrow
        title={confirmationText}
        onPress={onConfirm}
        touchableOpacityStyle={styles.fullWidth}
        style={[styles.arrowButton, looks.tryAgainArrowBtnStyle]}
        titleStyle={[styles.arrowButtonText, looks.tryAgainTitleStyle]}
        arrowRightStyle={[styles.arrowButtonText, looks.tryAgainArrowStyle]}
        titleContainerStyle={looks.titleContainerStyle}
      />
    );
  }
  return (
    <Button
      title={confirmationText}
      onPress={onConfirm}
      style={[styles.confirm, looks.tryAgainBtnStyle]}
      textStyle={[styles.confirmText, looks.tryAgainBtnTxt]}
      testID="confirmation_modal_try_again"
    />
  );
}

/**
 * Draws the button below the main one, with an optional arrow before its title. ContentView
 * renders it only when footerText is not empty.
 */
function SecondButton({
  footerText,
  onFooterLinkBtnPress,
  buttonWithLeftArrow = false,
  leftBtnIconName = 'arrowleft',
  leftBtnIconSize,
  ...looks
}: ConfirmationModalProps) {
  // The element is created on each render but mounted only if it is handed on as leftIcon. Its
  // name defaults to 'arrowleft', and looks.leftBtnIconStyle is laid over the default size and
  // colour.
  const arrow = (
    <View {...identified('icon_left_arrow_container')} style={[styles.leftIconHolder, looks.arrowLeftContainerStyle]}>
      <Icon
        type={Icon.Types.AntDesign}
        name={leftBtnIconName}
        size={leftBtnIconSize}
        style={[styles.leftIcon, looks.leftBtnIconStyle]}
        testID="icon_left_arrow"
      />
    </View>
  );
  // Without buttonWithLeftArrow the expression gives false, which React draws as nothing.
  return (
    <Button
      title={footerText}
      onPress={onFooterLinkBtnPress}
      leftIcon={buttonWithLeftArrow && arrow}
      style={[styles.second, looks.cancelBtnStyle]}
      textStyle={[styles.secondText, looks.cancelBtnTextStyle]}
      testID="confirmation_modal_try_again"
    />
  );
}
