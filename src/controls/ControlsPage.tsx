/*
 * Lays out the entries of `sections` below each other on one scrolling page, under the name of the
 * market that the build is for. The key of an entry serves as its heading, its React key and the
 * end of its test ID, so renaming one changes what tests look for.
 */
import { Suspense } from 'react';
import { ScrollView, View } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { HeaderTitle } from '@/components/atoms/HeaderTitle';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';

import { sections } from './sections';
import { styles } from './styles';

/** Every control in every state, to look at. Only the browser build has it. */
export default function ControlsPage() {
  const { API_SITE_ID } = useEnv();
  // Each section has a `Suspense` of its own, so one that is still loading leaves the others
  // visible.
  return (
    <ScrollView testID="controls" style={styles.page} contentContainerStyle={styles.content}>
      <View>
        <HeaderTitle>{marketOf(API_SITE_ID)}</HeaderTitle>
        <WavyBorder style={styles.underline} />
      </View>
      {Object.entries(sections).map(([name, Section]) => (
        <View key={name} testID={`section ${name}`} style={styles.section}>
          <H6 style={styles.heading}>{name}</H6>
          <Suspense>
            <Section />
          </Suspense>
        </View>
      ))}
    </ScrollView>
  );
}
