import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { StatusText } from '../../../widgets/StatusText';
import { TryAgain } from '../../../widgets/TryAgain';
import { useSoon } from '../../../widgets/useSoon';
import type { ExploreSections } from '../explore';
import type { ClassBrowseObject, JoinedClass } from '../records';
import { useLanguage } from '../useClassLook';
import type { OnBookmark } from '../widgets/classParts';
import { FadeInOut } from '../widgets/FadeInOut';
import { ClassSuggestion } from './ClassSuggestion';
import { AgeRow, ExpertRow, TopicRow } from './catalogueRows';
import { SectionRow } from './SectionRow';
import { classSection, hasGaps, type SectionName } from './sections';

/** So many rows fill a screen. The others, below it, don't hold them up. */
const IN_VIEW = isTablet ? 4 : 3;

interface CatalogueProps {
  sections: ExploreSections;
  /** All of it, for the child selected now. */
  isLoaded: boolean;
  /** Given when the server has failed. */
  tryAgain?: () => void;
  updateBookmark: OnBookmark<JoinedClass>;
  rescheduleClick: (classObj: JoinedClass) => void;
}

/** Everything the explore tab offers, row by row. */
export function Catalogue({ sections, isLoaded, tryAgain, updateBookmark, rescheduleClick }: CatalogueProps) {
  const learn = useAppSelector((state) => state.learn);
  const kid = useAppSelector(({ kids }) => kids.kid);
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const language = useLanguage();
  const lmsObj: Partial<ClassBrowseObject> = learn.lmsObj;

  const areAllDue = useSoon();
  const below = useDeferredValue(sections); // they mostly come at the same time: those in view are drawn first

  /** When nothing is being loaded, a missing section gets no row. */
  const isDue = (list: unknown) => (isConnected && !tryAgain) || list !== undefined;
  const row = (name: SectionName, of = sections) => {
    const section = classSection(name, { learn, kid, language, sections: of });
    if (!section || !isDue(section.classes)) return null;
    return (
      <SectionRow key={name} section={section} updateBookmark={updateBookmark} rescheduleClick={rescheduleClick} />
    );
  };
  const rows = [
    isDue(sections.topics) && <TopicRow key="topics" topics={sections.topics} />,
    row('custom'),
    row('recentlyAddedClasses'),
    row('myList'),
    row('enrolledClasses'),
    row('trendingClasses'),
    sections.classes_by_age?.length ? <AgeRow key="ages" ages={sections.classes_by_age} /> : null,
    below.dynamicTopicClassRes?.length ? (
      <FadeInOut key="dynamic" visible={isLoaded} duration={1000}>
        {row('dynamicTopic', below)}
      </FadeInOut>
    ) : null,
    row('high_rated', below),
    row('recommended', below),
    row('upcoming', below),
    row('ondemand', below),
    row('private', below),
    row('popular', below),
    <ClassSuggestion key="suggestion" />,
    isDue(below.teachers) && (
      <ExpertRow
        key="experts"
        teachers={below.teachers}
        expected={lmsObj.teachers?.length ?? 1}
        total={lmsObj.teachers_total ?? 0}
      />
    ),
    row('recentlyViewed', below),
    row('watchAgainClasses', below),
  ].filter(Boolean);
  return (
    <>
      {hasGaps(lmsObj, sections) && <Lack isConnected={isConnected} tryAgain={tryAgain} />}
      {rows.slice(0, areAllDue ? undefined : IN_VIEW)}
    </>
  );
}

/** Why there is less to see than there might be. */
function Lack({ isConnected, tryAgain }: Pick<CatalogueProps, 'tryAgain'> & { isConnected: boolean }) {
  return (
    <>
      <StatusText title={isConnected ? undefined : strings('network_error')} style={styles.offline} />
      {isConnected && tryAgain && <TryAgain onPress={tryAgain} />}
    </>
  );
}

const styles = StyleSheet.create({
  offline: { paddingVertical: 10, color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
});
