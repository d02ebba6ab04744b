import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/constants';
import { strings } from '../../config/strings';
import { Button } from '../Button';
import { Carousel, Dots } from '../Carousel';
import { NoAccessPopup } from '../NoAccessPopup';
import { SwipeRow } from '../SwipeRow';
import { TeachersExperienceCard } from '../TeachersExperienceCard';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';
import { VideoPreview } from '../VideoPreview';
import { Sample } from './Sample';

const MONTHS = ['0 - 3', '4 - 6', '7 - 9', '10 - 12', '13 - 15'];
const FILM = '/media/videos/short.mp4';

export function Media() {
  const [month, setMonth] = useState(1);
  const [removed, setRemoved] = useState('');
  const [film, setFilm] = useState(false);
  const [refused, setRefused] = useState(false);
  return (
    <>
      <Sample name="Carousel, Dots">
        <Carousel
          label="Ages"
          data={MONTHS}
          index={month}
          onSettle={setMonth}
          width={300}
          height={60}
          itemWidth={100}
          loop
          inactiveOpacity={0.5}
          inactiveScale={0.9}
          renderItem={(name, at) => (
            <Touchable onPress={() => setMonth(at)} style={styles.month}>
              <DefaultText title={name} style={at === month ? styles.chosen : undefined} />
            </Touchable>
          )}
        />
        <Dots label="Months" count={MONTHS.length} index={month} onMove={setMonth} />
      </Sample>
      <Sample name={`SwipeRow ${removed}`}>
        <SwipeRow
          of="this"
          actions={[
            {
              label: 'Remove',
              icon: 'trash-can-outline',
              color: COLORS.red_text,
              onPress: () => setRemoved('removed'),
            },
          ]}
        >
          <View style={styles.row}>
            <DefaultText title="Swipe me to the left" />
          </View>
        </SwipeRow>
      </Sample>
      <Sample name="TeachersExperienceCard">
        <TeachersExperienceCard
          teacherMdate="2026-01-01 00:00:00"
          teacher_image="1.png"
          experienceText="<p>I have <b>three children</b>, and each of them slept in another way.</p>"
        />
      </Sample>
      <Sample name="VideoPreview, NoAccessPopup">
        <Button label="Film" onPress={() => setFilm(true)} />
        <VideoPreview
          key={String(film)}
          isShowVidePreview={film}
          _closeVidePreview={() => setFilm(false)}
          feedVideoUrl={FILM}
          feedVideo={{ link: 'https://example.com' }}
          navigateToLink={() => setFilm(false)}
        />
        <Button label="No access" onPress={() => setRefused(true)} />
        <NoAccessPopup
          showNoAccess={refused}
          title={strings('no_access_details')}
          buttonText={strings('gotIt')}
          _onClose={() => setRefused(false)}
        />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  month: { height: 60, alignItems: 'center', backgroundColor: COLORS.aliceBlue, marginHorizontal: 4, borderRadius: 8 },
  chosen: { color: COLORS.primary },
  row: { height: 72, justifyContent: 'center', backgroundColor: 'white' },
});
