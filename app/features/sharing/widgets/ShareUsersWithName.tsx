import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useScrollTo } from '../../../widgets/lists/useScrollTo';
import { Touchable } from '../../../widgets/Touchable';
import type { SharedUserRecord } from '../sharedUsers';
import { PersonCircle } from './PersonCircle';

interface ShareUsersWithNameProps {
  people: readonly SharedUserRecord[];
  selectedShareUser?: SharedUserRecord;
  /** Without a person: somebody new. */
  changeShareUser: (person?: SharedUserRecord) => void;
}

/** The people with whom the user shares other children, to be picked with one tap. */
export function ShareUsersWithName({ people, selectedShareUser, changeShareUser }: ShareUsersWithNameProps) {
  const { goTo, scroller } = useScrollTo('x');
  const pickedAt = people.findIndex(({ email }) => email === selectedShareUser?.email);
  useEffect(() => {
    // a suggestion under the name field can pick somebody further along; the neighbours show that there are more
    goTo(Math.max(0, pickedAt - 1) * (RING + GAP), true);
  }, [pickedAt, goTo]);
  if (people.length === 0) return null;
  return (
    <ScrollView
      {...scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      role="radiogroup"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      <Touchable
        role="radio"
        label={strings('add_new_text')}
        aria-checked={!selectedShareUser}
        onPress={() => changeShareUser()}
        style={[styles.ring, !selectedShareUser && styles.picked]}
      >
        <Image source={require('../../../../src/assets/images/v4/icon_add.png')} style={styles.add} />
      </Touchable>
      {people.map((person, at) => {
        const picked = at === pickedAt;
        return (
          <Touchable
            key={person.email}
            role="radio"
            label={person.name || person.email}
            aria-checked={picked}
            onPress={() => changeShareUser(person)}
            style={[styles.ring, picked && styles.picked]}
          >
            <PersonCircle person={person} size={PICTURE} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const PICTURE = 48;
const RING = PICTURE + 2 * (4 + 2);
const GAP = 6;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: GAP, flexGrow: 1, justifyContent: 'center' },
  ring: { padding: 4, borderWidth: 2, borderColor: 'transparent', borderRadius: RING / 2 },
  picked: { borderColor: COLORS.primary },
  add: { width: PICTURE, height: PICTURE },
});
