/*
 * Shows a modal with one of two greetings, depending on whether the balance is above zero. That
 * single flag picks the picture, the number on it and the lines below, so they always agree. The
 * button closes the modal and resets navigation to the main tab.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FastImage } from '@/components/atoms/FastImage';
import { Modal } from '@/components/atoms/Modal';
import { Text } from '@/components/atoms/Text';
import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

/** Greets a store that has just signed up. */
export function WelcomePoints() {
  const { Translate } = useTranslate();
  const { ResetToInitial } = useNavigate();
  const { getAppImagesById } = useAppImage();
  const balance = useBalance();
  // Open from the first render. Nothing sets it back to true, so the greeting shows once per
  // mount.
  const [visible, setVisible] = useState(true);
  // A boolean on purpose: "balance && ..." would hand a 0 to React Native, which fails on a number
  // outside a Text. Zero and negative balances get the greeting without points.
  const hasPoints = balance > 0;
  const picture = getAppImagesById(
    hasPoints ? AppImagesId.WelcomeWithPointsImage : AppImagesId.WelcomeWithoutPointsImage,
  );

  // Hides the modal itself and does not count on the navigation reset to unmount it.
  function goOn(): void {
    setVisible(false);
    ResetToInitial(views.MainTab);
  }

  // Given a string, replace changes only the first match: with a balance of 250, "You have 100
  // points" becomes "You have 250 points". A translation without those digits stays as it is.
  return (
    <Modal visible={visible} enableAppStatesBackgroundHandling={false}>
      <View style={styles.content}>
        <Text style={styles.title}>{Translate.WelcomePoints_title}</Text>
        <View style={styles.pictureBox}>
          <FastImage imagePath={picture} imageWrapperStyle={styles.picture} testID="welcome_points" />
          {hasPoints && (
            <Text testID="txt_welcome_points" style={styles.balance}>
              {balance}
            </Text>
          )}
        </View>
        <View>
          <Text style={styles.line}>
            {/* The translations have these digits where the number goes. */}
            {hasPoints
              ? Translate.WelcomePoints_with_points_first_title.replace('100', String(balance))
              : Translate.WelcomePoints_without_points_title}
          </Text>
          {hasPoints && (
            <Text style={[styles.line, styles.yellow]}>{Translate.WelcomePoints_with_points_second_title}</Text>
          )}
        </View>
        <ButtonRightArrow
          title={Translate.WelcomePoints_next_step_button}
          onPress={goOn}
          style={styles.button}
          titleStyle={styles.blue}
          arrowRightStyle={styles.blue}
          touchableOpacityTestID="btn_welcome_next"
        />
      </View>
    </Modal>
  );
}
