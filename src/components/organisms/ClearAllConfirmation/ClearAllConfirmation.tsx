/*
 * Draws a card with cross, icon, title, description, warning, buttons and helpline banner, most of
 * them only where the props ask for it. The callbacks for the user's answers are wrapped first,
 * and cross, back button and `Buttons` all use the wrapped ones. The layout, from a market flag or
 * a prop, also decides about the cross and the icon, so a change to it reaches further than the
 * buttons.
 */
import { Image, TouchableOpacity, View } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { OverlayBox } from '@/components/atoms/OverlayBox';
import { Title } from '@/components/atoms/Title';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useOneAnswer } from '@/hooks/timing/useOneAnswer';

import { Buttons } from './Buttons';
import { Description } from './Description';
import { styles } from './styles';
import type { ClearAllConfirmationProps } from './types';

/**
 * A question or message on a card over the screen. The caller's `show` alone opens and closes it. The phone's back
 * button does what its cross does.
 */
export function ClearAllConfirmation({ show = false, ...given }: ClearAllConfirmationProps) {
  const answer = useOneAnswer(show);
  // The wrapped callbacks follow the spread in order to replace the given ones. A new answer needs
  // its own entry here, or it reaches its button unwrapped. `onLeave` stays as the caller gave it.
  const props = {
    ...given,
    onClose: answer(given.onClose),
    onPrimaryPress: answer(given.onPrimaryPress),
    goToOrder: answer(given.goToOrder),
    goToRewards: answer(given.goToRewards),
    onContinue: answer(given.onContinue),
  };
  const { testID = '', onClose } = props;
  // Either one is enough, so `isColumn={false}` can't undo the market's flag.
  const isColumn = useLocalFeatureFlag().isColumnStyleClearBasketModal || !!props.isColumn;
  // A column with a primary button brings its own cross, whatever icon the caller names.
  const hasOwnClose = isColumn && !!props.primaryBtnTitle;
  // Otherwise the caller must give both type and name: `closeIconName: 'close'` alone shows no
  // cross.
  const hasClose = hasOwnClose || (!!props.closeIconType && !!props.closeIconName);

  // `onBack` is undefined without a cross, so the back button can't dismiss a card that shows no
  // way to do so. `Buttons` gets `isColumn` after the spread, so that the value worked out above
  // replaces the caller's prop.
  return (
    <OverlayBox show={show} isNews={props.isNews} onLeave={props.onLeave} onBack={hasClose ? onClose : undefined}>
      <View {...identified(`clear_all_popup_container_${testID}`)} style={[styles.card, props.mainContainerStyle]}>
        <View style={styles.closeRow}>
          {hasClose && (
            <TouchableOpacity {...identified('vw_close_container')} hitSlop={12} onPress={onClose}>
              <Icon<string>
                type={hasOwnClose ? Icon.Types.AntDesign : props.closeIconType}
                name={hasOwnClose ? 'close' : props.closeIconName}
                style={[styles.closeIcon, props.closeIconStyle]}
                testID={`img_close_${testID}`}
              />
            </TouchableOpacity>
          )}
        </View>
        <View {...identified(`clear_all_popup_bin_image_${testID}`)} style={styles.iconArea}>
          {isColumn && !props.iconName ? <RedBin /> : <CardIcon {...props} />}
        </View>
        {!!props.title && <CardTitle {...props} />}
        {!!props.description && <Description {...props} />}
        {props.isShowWarningView && (
          <TextWithIcon
            iconType={props.warningIconType}
            iconName={props.warningIconName}
            title={props.warningTitle}
            secondaryTitle={props.warningSecondaryTitle}
            style={[styles.warning, props.warningStyle]}
            iconStyle={props.warningIconStyle}
            secondaryTextStyle={props.warningSecondaryTitleStyle}
          />
        )}
        <Buttons {...props} isColumn={isColumn} />
        {props.showHelpLineBanner && (
          <View style={[styles.helpline, props.helplineContainer]}>
            <HelplineCard
              containerStyle={styles.helplineCard}
              helplineRouteTypeErrorText={props.helplineRouteTypeErrorText}
            />
          </View>
        )}
      </View>
    </OverlayBox>
  );
}

/**
 * Takes the icon's place in a column when there is no `iconName`, even if `renderIcon` is given.
 */
function RedBin() {
  return (
    <Image source={require('@/resources/images/redDeleteIcon.png')} alt="red-clear-basket-icon" style={styles.bin} />
  );
}

/**
 * Tries `renderIcon` first, then `iconName`, then draws nothing. Given both in a column,
 * `iconName` only keeps the bin away and the caller's own icon is what shows.
 */
function CardIcon({ renderIcon, iconName, iconType, testID = '', ...looks }: ClearAllConfirmationProps) {
  // The result is used as it is, without the holder, so `iconContainerStyle` and `iconStyle` don't
  // apply to it.
  if (renderIcon) return renderIcon();
  if (!iconName) return null;
  return (
    <View style={[styles.iconHolder, looks.iconContainerStyle]}>
      <Icon type={iconType} name={iconName} style={[styles.icon, looks.iconStyle]} testID={`image_icon_${testID}`} />
    </View>
  );
}

/**
 * Draws the title as an `H6` or a `Title`. `titleStyle` reaches only the `Title`; with
 * `titleWithHeading` the style to use is `titleContainerStyle`, which then lies on the heading
 * itself.
 */
function CardTitle({ title, titleWithHeading = false, testID = '', ...looks }: ClearAllConfirmationProps) {
  return (
    <View
      {...identified(`clear_basket_title_container_${testID}`)}
      style={[styles.centered, looks.titleSectionContainerStyle]}
    >
      {titleWithHeading ? (
        <H6 style={[styles.heading, looks.titleContainerStyle]} testID={`clear_basket_h6_${testID}`}>
          {title}
        </H6>
      ) : (
        <Title
          title={title}
          style={looks.titleContainerStyle}
          textStyle={[styles.text, looks.titleStyle]}
          testID={`clear_basket_title_${testID}`}
        />
      )}
    </View>
  );
}
