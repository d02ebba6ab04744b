import { APP_URL } from '../../../config/settings';
import { plainText } from '../../../core/helpers/texts';
import type { ClassFields } from '../../../data/database/records';
import { VideoScreen } from '../../../widgets/video/VideoScreen';

interface ClassVideoPreviewProps {
  classObj: Pick<ClassFields, 'title' | 'video_url'>;
  isShowVideoPreview: boolean;
  onBack: () => void;
  onEnd: () => void;
}

/** Plays the trailer of a class. At its end it stays open. */
export const ClassVideoPreview = ({ classObj, isShowVideoPreview, ...on }: ClassVideoPreviewProps) => (
  <VideoScreen
    visible={isShowVideoPreview}
    label={plainText(classObj.title)}
    address={`${APP_URL}images/classes/video_trailers/${encodeURI(classObj.video_url)}`}
    {...on}
  />
);
