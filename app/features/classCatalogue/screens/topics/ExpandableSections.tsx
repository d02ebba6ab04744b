import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { strings } from '../../../../config/strings';
import { pushScreen } from '../../../../core/navigation/service';
import { DefaultText, Line } from '../../../../widgets';
import { HtmlView } from '../../../../widgets/html/HtmlView';
import { Icon } from '../../../../widgets/icons/Icon';
import { Spinner } from '../../../../widgets/Spinner';
import { Touchable } from '../../../../widgets/Touchable';
import { TryAgain } from '../../../../widgets/TryAgain';
import type { TopicSubPage } from '../../records';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { type ClassGroup, groupKey } from '../classGroups';
import { useClassActions } from '../useClassActions';
import { classesOf } from './agePages';

interface ExpandableSectionsProps {
  sections: TopicSubPage['sections'];
  /** Those of all sections; undefined until they are loaded. */
  classes: ClassGroup[] | undefined;
  /** The server has not told all of them. */
  tryAgain: (() => void) | undefined;
}

/** One section is open at a time. */
export function ExpandableSections({ sections, ...found }: ExpandableSectionsProps) {
  const [openAt, setOpenAt] = useState<number>();
  return (
    <View>
      {sections.map((section, at) => (
        <ExpandableSection
          key={at}
          section={section}
          isOpen={at === openAt}
          onPress={() => setOpenAt(at === openAt ? undefined : at)}
          {...found}
        />
      ))}
    </View>
  );
}

interface ExpandableSectionProps extends Pick<ExpandableSectionsProps, 'classes' | 'tryAgain'> {
  section: TopicSubPage['sections'][number];
  isOpen: boolean;
  onPress: () => void;
}

function ExpandableSection({ section, isOpen, onPress, classes, tryAgain }: ExpandableSectionProps) {
  const { updateBookmark } = useClassActions();
  const shown = classes && classesOf(section, classes);
  return (
    <View>
      <Touchable onPress={onPress} aria-expanded={isOpen} style={styles.header}>
        <DefaultText title={section.section_title} style={styles.title} />
        {isOpen ? (
          <DefaultText title={strings('less')} style={styles.less} />
        ) : (
          <Icon name="chevron-down" color={COLORS.hamburgerBlue} />
        )}
      </Touchable>
      {isOpen && (
        <View style={styles.content}>
          {!!section.section_description && <HtmlView html={section.section_description} />}
          {shown ? (
            shown.map((classObj) => (
              <UpcomingClassCard
                key={groupKey(classObj)}
                classObj={classObj}
                // a class that the page recommends does not count as visited
                onPress={() => pushScreen('ClassDetails', { class: classObj })}
                updateBookmark={updateBookmark}
              />
            ))
          ) : (
            <Spinner />
          )}
          {shown?.length === 0 && tryAgain && <TryAgain onPress={tryAgain} />}
        </View>
      )}
      <Line />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56 },
  title: { flex: 1, color: COLORS.titleText, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
  less: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText },
  content: { paddingBottom: 16, gap: 12 },
});
