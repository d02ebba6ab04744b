import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A page of the web inside the app. */
export function WebPage({ address, onLoad }: WebPageProps) {
  return <WebView source={{ uri: address }} onLoad={onLoad} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
