import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';

const messages = {
  asking: 'Looking for the back ends …',
  yes: 'The back ends answer.',
  no: 'The back ends do not answer.',
};

export function App() {
  const { API_URL, API_SITE_ID } = useEnv();
  const [state, setState] = useState<keyof typeof messages>('asking');

  useEffect(() => {
    fetch(`${API_URL}featuresList`).then(
      answer => setState(answer.ok ? 'yes' : 'no'),
      () => setState('no'),
    );
  }, [API_URL]);

  return (
    <View style={styles.screen}>
      <Text style={styles.market}>{marketOf(API_SITE_ID) ?? 'No market'}</Text>
      <Text>{messages[state]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  market: { fontSize: 28 },
});
