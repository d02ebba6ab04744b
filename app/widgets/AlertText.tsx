import { LIVE, useAnnounced } from '../platform/announce';
import { DefaultText, type TitleProps } from './texts';

/** An error message. Screen readers read it out when it appears. */
export function AlertText(props: TitleProps) {
  useAnnounced(props.title);
  return <DefaultText role="alert" {...LIVE} {...props} />;
}
