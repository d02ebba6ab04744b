import { Image, ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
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
  if (people.length === 0) return null;
  return (
    <ScrollView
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
      {people.map((person) => {
        const picked = person.email === selectedShareUser?.email;
        return (
          <Touchable
            key={person.email}
            role="radio"
            label={person.name}
            aria-checked={picked}
            onPress={() => changeShareUser(person)}
            style={[styles.ring, picked && styles.picked]}
          >
            <PersonCircle person={person} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: 6, flexGrow: 1, justifyContent: 'center' },
  ring: { padding: 4, borderWidth: 2, borderColor: 'transparent', borderRadius: 30 },
  picked: { borderColor: COLORS.primary },
  add: { width: 48, height: 48 },
});
