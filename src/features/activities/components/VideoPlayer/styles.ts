/*
 * Styles the video's box and the layers in it, which are positioned absolutely and so take no room
 * from one another.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * The base of toolbar and controls, which add the side they cling to: top 0 or bottom 0.
 */
const edge = { position: 'absolute', left: 0, right: 0, backgroundColor: color._LIGHT_COLOR2 } as const;

/**
 * With box-none a layer ignores touches but its children take them; with none the children are
 * shut out too.
 */
export const styles = StyleSheet.create({
  title: { marginTop: share(5), marginBottom: share(3) },
  inline: { height: share(60), marginHorizontal: share(6), backgroundColor: color._BLACK },
  fullscreen: { flex: 1, backgroundColor: color._BLACK },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  indicator: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: color._LIGHT_COLOR2,
    pointerEvents: 'none',
  },
  toolbar: { ...edge, top: 0, flexDirection: 'row', alignItems: 'center' },
  back: { padding: share(3), fontSize: share(7), color: color._WHITE },
  toolbarTitle: { flex: 1, fontSize: share(4.5), color: color._WHITE },
  controls: { ...edge, bottom: 0, paddingTop: share(1) },
  untouchable: { pointerEvents: 'none' },
});
