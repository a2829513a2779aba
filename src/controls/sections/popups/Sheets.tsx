/*
 * Shows one list of languages in three kinds of overlay, and a light blur over a text. Each
 * overlay gets its flag and closing function from an `Opener`, but they pass the function on
 * through different props, which is what the samples compare. The languages are plain texts, so
 * tapping one chooses nothing.
 */
import { Modal, View } from 'react-native';

import { BlurView } from '@/components/atoms/BlurView';
import { BottomSheet } from '@/components/atoms/BottomSheet';
import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';

/**
 * The names are also the keys of the list, so each may appear only once.
 */
const languages = ['English', 'Polski', 'Español', 'Türkçe'];

const LanguageList = () => (
  <View>
    <Text style={styles.large}>Choose your language</Text>
    {languages.map(language => (
      <Text key={language} style={styles.cardText}>
        {language}
      </Text>
    ))}
  </View>
);

export default function Sheets() {
  // The blurred `Modal` has to be `transparent`: an opaque one would cover the page and leave
  // nothing to see through the blur. In the last example `BlurView` follows the text, since later
  // siblings are drawn over earlier ones.
  return (
    <InMarket>
      <Opener name="Sheet that Escape closes">
        {(isOpen, close) => (
          <BottomSheet visible={isOpen} setVisible={close}>
            <LanguageList />
          </BottomSheet>
        )}
      </Opener>
      <Opener name="Sheet that a tap beside it closes">
        {(isOpen, close) => (
          <BottomSheetModal isVisible={isOpen} onBackdropPress={close} onBackButtonPress={close}>
            <View style={styles.sheet}>
              <LanguageList />
            </View>
          </BottomSheetModal>
        )}
      </Opener>
      <Opener name="Blurred screen">
        {(isOpen, close) => (
          <Modal visible={isOpen} transparent animationType="fade" onRequestClose={close}>
            <BlurView style={styles.blurred}>
              <View style={styles.sheet}>
                <LanguageList />
                <Button title="Close" onPress={close} />
              </View>
            </BlurView>
          </Modal>
        )}
      </Opener>
      <Example name="Light blur over a text">
        <View>
          <Text style={styles.large}>Nothing to read here</Text>
          <BlurView blurType="light" style={styles.lightBlur} />
        </View>
      </Example>
    </InMarket>
  );
}
