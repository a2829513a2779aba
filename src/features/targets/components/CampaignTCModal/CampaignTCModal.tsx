/*
 * Shows a campaign's conditions in a window over a dimmed screen, with a title, scrolling text and
 * a button. Visibility belongs to the parent: nothing here hides the window, so handleModal has to
 * change isVisible. The cross, the button, the window's close request and the background hook all
 * share that one handler.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { LongHtmlText } from '@/components/atoms/HtmlText';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { WindowToasts } from '@/components/WindowToasts';
import { Window } from '@/platform/window';

import { baseStyle, contentWidth, styles, tagsStyles } from './styles';

interface CampaignTCModalProps {
  isVisible: boolean;
  /** Called by every way of closing. */
  handleModal: () => void;
  /**
   * May be empty, in which case the scroll area stays blank and no renderer is mounted.
   */
  htmlContent: string;
  title: string;
  /**
   * Passed in ready to show, like the title, since this component reads no translations itself.
   */
  buttonTitle: string;
}

/**
 * Kept outside the component so that the HTML renderer gets the same object on each render.
 */
const textProps = { accessible: false };

/** A campaign's conditions. */
export function CampaignTCModal({ isVisible, handleModal, htmlContent, title, buttonTitle }: CampaignTCModalProps) {
  // Runs on each render, open or not, because hooks can't be called conditionally; the flag tells
  // it whether the window is showing.
  useAppInBackground(isVisible, handleModal);
  return (
    <Window visible={isVisible} animationType="fade" transparent statusBarTranslucent onRequestClose={handleModal}>
      <View style={styles.backdrop}>
        <View testID="vw_campaign_conditions" style={styles.panel}>
          <TouchableOpacity
            {...identified('btn_campaign_conditions_cross')}
            hitSlop={12}
            onPress={handleModal}
            style={styles.close}
          >
            <Icon type={Icon.Types.Ionicons} name="close" style={styles.cross} />
          </TouchableOpacity>
          <Text style={styles.title}>{title}</Text>
          <ScrollView>
            {!!htmlContent && (
              <LongHtmlText
                html={htmlContent}
                baseStyle={baseStyle}
                tagsStyles={tagsStyles}
                contentWidth={contentWidth}
                textProps={textProps}
              />
            )}
          </ScrollView>
          <Button
            testID="btn_campaign_conditions_close"
            title={buttonTitle}
            onPress={handleModal}
            style={styles.button}
            textStyle={styles.buttonTitle}
          />
        </View>
      </View>
      <WindowToasts />
    </Window>
  );
}
