import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useEachSecond } from '../../../core/clock';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useWindowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Carousel, Dots } from '../../../widgets/Carousel';
import type { Enrolments } from '../../attendedClasses/records';
import { feedMyUpcomingClasses, type StartingRow } from '../../attendedClasses/startingSoon';
import { currentRow } from '../../classCatalogue/lessonDates';
import { UpcomingClassCard } from '../../classCatalogue/widgets/UpcomingClassCard';
import { CARD_MARGIN, EDGE } from '../home/feedEdge';
import { timeLeft } from '../timeLeft';
import { ClassGround, GROUND_PADDING } from './ClassGround';

const MINUTE = 60_000;

/** The lessons, by enrolment, of the user's classes that are about to start. */
function useStartingSoon(enrolments: Enrolments): StartingRow[][] {
  const dispatch = useAppDispatch();
  const [groups, setGroups] = useState<Record<number, StartingRow[]>>({});
  useEffect(() => {
    let isWanted = true;
    let isFirst = true;
    const look = async () => {
      const { filteredObj } = await dispatch(feedMyUpcomingClasses(enrolments));
      if (!isWanted) return;
      const replaces = isFirst;
      isFirst = false;
      // one that has just begun is no longer found, but still to be joined
      setGroups((known) => (replaces ? filteredObj : { ...known, ...filteredObj }));
    };
    look();
    const timer = setInterval(look, MINUTE);
    return () => {
      isWanted = false;
      clearInterval(timer);
    };
  }, [dispatch, enrolments]);
  return Object.values(groups).filter((group) => timeLeft(group) !== undefined);
}

const teacherOf = ({ first_name, last_name, teacher_image, teacherMdate }: StartingRow) => ({
  first_name: first_name ?? '',
  last_name: last_name ?? '',
  image: teacher_image ?? '',
  mdate: teacherMdate ?? '',
});

/** By it a class is known while others begin and leave the row. */
const enrolmentOf = (lessons: StartingRow[] = []) => lessons[0]?.classes_schedule_id;

/** Counts down to the user's classes of the next half hour, and leads to them. */
export function FeedMyClasses() {
  const enrolments = useAppSelector((state) => state.learn.myClassesObj);
  const width = useWindowSize().width - 2 * (EDGE + GROUND_PADDING);
  const groups = useStartingSoon(enrolments);
  const [chosen, setChosen] = useState<number | null>();
  const shown = groups.find((group) => enrolmentOf(group) === chosen) ?? groups[0];
  const remainingTime = useEachSecond(() => (shown && timeLeft(shown)) ?? '', shown !== undefined);
  if (!shown) return null;
  const open = (lessons: StartingRow[], row: StartingRow) => {
    const myClassObj = enrolments.active?.find(
      ({ class_id, classes_schedule_id }) => class_id === row.id && classes_schedule_id === row.classes_schedule_id,
    );
    navigate('MyClassDetails', {
      class: row,
      scheduleSessions: lessons,
      isActiveClasses: true,
      myClassObj,
      isFeed: true,
    });
  };
  const index = groups.indexOf(shown);
  const choose = (page: number) => setChosen(enrolmentOf(groups[page]));
  return (
    <View style={styles.place}>
      <ClassGround>
        <DefaultText
          role="heading"
          aria-level={2}
          title={strings('feed_myclasses', { remainingTime })}
          style={styles.title}
        />
        <Carousel
          data={groups}
          index={index}
          onSettle={choose}
          label={strings('expert_classes')}
          width={width}
          height={110}
          itemWidth={width}
          renderItem={(lessons) => {
            const row = currentRow(lessons) as StartingRow; // whose date the card shows
            return (
              <UpcomingClassCard
                classObj={{ ...row, teacher: teacherOf(row) }}
                look="nextSession"
                onPress={() => open(lessons, row)}
              />
            );
          }}
        />
        {groups.length > 1 && (
          <Dots label={strings('expert_classes')} count={groups.length} index={index} onMove={choose} color="white" />
        )}
      </ClassGround>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginBottom: 16, marginHorizontal: CARD_MARGIN },
  title: { color: 'white', fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
});
