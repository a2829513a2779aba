/*
 * Draws a made-up ticket from fixed texts, with a frame around the customer number to show the
 * user where to look for it.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

/**
 * Joined by line breaks into one text, so a single centred style covers the whole block.
 */
const seller = [
  'COMERCIALIZADORA DALVERO S. DE R.L. DE C.V.',
  'SUCURSAL CENTRO',
  'AV. DE LOS FRESNOS 120, COL. CENTRO',
  'TEL. 55 0000 0100',
  'TEL. 800 000 0100',
  'RFC: CDA000101AB1',
].join('\n');

/**
 * Stands below the framed number, whose ten digits match the length limit of the form's customer
 * id field.
 */
const customer = ['ABARROTES LA ESPERANZA', 'TIPO DE CLIENTE: CONTADO', 'REMISIÓN: 000123456'].join('\n');

/** A sales ticket as Mexico's shops get it: printed in Spanish, whatever language the app speaks. */
export const SampleTicket = () => (
  <View style={styles.box}>
    <Text style={[styles.line, styles.centred]}>{seller}</Text>
    <Text style={[styles.line, styles.right]}>15/03/2024 10:42</Text>
    <Text style={[styles.line, styles.bold]}>SUCURSAL: 0042 VENDEDOR: 1087</Text>
    <Text style={[styles.line, styles.right, styles.bold]}>JUAN PÉREZ LÓPEZ</Text>
    <Text style={styles.line}>RUTA: 0215</Text>
    <View style={styles.framed}>
      <Text style={[styles.line, styles.bold]}>CLIENTE: 1234567890</Text>
    </View>
    <Text style={styles.line}>{customer}</Text>
  </View>
);
