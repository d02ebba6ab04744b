import * as MailComposer from 'expo-mail-composer';
import { Linking } from 'react-native';
import { isIOS, isWeb } from './device';
import { whenLayersRest } from './layersAtRest';

export interface Mail {
  to: string;
  subject: string;
  body: string;
}

const link = ({ to, subject, body }: Mail) =>
  `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;

/** Opens the mail app with the message filled in. Nothing happens on a device without one. */
export async function composeMail(mail: Mail): Promise<void> {
  try {
    await whenLayersRest();
    if (isIOS || isWeb) await Linking.openURL(link(mail));
    else await MailComposer.composeAsync({ recipients: [mail.to], subject: mail.subject, body: mail.body });
  } catch {
    // the device has no mail app
  }
}
