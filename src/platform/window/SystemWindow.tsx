// biome-ignore lint/style/noRestrictedImports: this is the one place that may.
export { Modal as SystemWindow } from 'react-native';
