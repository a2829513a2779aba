/*
 * Passes marked-up strings to three text components: RichText with a second line, Text in its HTML
 * mode, and HtmlText with a whole document. Styles and markup are constants outside the component,
 * so a render passes on the same objects and holds no state.
 */
import { View } from 'react-native';

import { HtmlText } from '@/components/atoms/HtmlText';
import { RichText } from '@/components/atoms/RichText';
import { Text } from '@/components/atoms/Text';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { color, getTagsStyle, share } from '@/theme';

/**
 * Without "as const" textAlign would widen to string, which a text style does not accept.
 */
const dark = { color: color._Neutral_Black, textAlign: 'left' } as const;
const documentTags = getTagsStyle({ fontSize: share(4) });

/**
 * Mixes ordinary markup with a script, a click attribute and an unusual tag, to show what HtmlText
 * makes of them. Were the script to run, the page's title would change to "taken over".
 */
const legalDocument = `
  <h2>Delivery</h2>
  <p>We deliver on the <b>days of your route</b>. <a href="https://example.com">All routes</a></p>
  <ul><li>Orders until 16:00 arrive the next day.</li><li>Later ones <em>a day later</em>.</li></ul>
  <script>document.title = 'taken over'</script><blink onclick="alert(1)">Unknown tags leave their text.</blink>`;

export default function RichTexts() {
  return (
    <>
      <Example name="Rich text in two lines, in its own colours">
        <RichText
          style={styles.dark}
          value="You have earned <b>120 points</b>"
          secondaryValue="They are yours until <i>31 December</i>."
        />
      </Example>
      <Example name="Text with HTML">
        <Text isHtml textStyle={dark} value="Read our <a href='https://example.com/terms'>terms and conditions</a>." />
      </Example>
      <Example name="Document">
        <View>
          <HtmlText html={legalDocument} contentWidth={share(84)} tagsStyles={documentTags} />
        </View>
      </Example>
    </>
  );
}
