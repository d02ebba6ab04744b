import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { PageScroll } from '../../../widgets/layout';
import { SwipeRow } from '../../../widgets/SwipeRow';
import { IconButton } from '../../../widgets/Touchable';
import { genderWord } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { isOwner, relationshipLabel } from '../people';
import type { SharedUserRecord } from '../sharedUsers';
import { deleteSharedUser } from '../sharedUsersActions';
import { AddNewRow } from './AddNewRow';
import { PersonCircle } from './PersonCircle';
import { PersonName } from './PersonName';

interface ShareUserListProps {
  people: readonly SharedUserRecord[];
  addNew: () => void;
  onEdit: (person: SharedUserRecord) => void;
}

/** The others who have access to the selected child or an invitation for it. */
export function ShareUserList({ people, addNew, onEdit }: ShareUserListProps) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const ownEmail = useAppSelector((state) => state.user.user.email);
  const others = people.filter(({ email }) => email !== ownEmail);
  return (
    <PageScroll contentContainerStyle={styles.page}>
      <DefaultText
        title={strings('is_currently_shared_with', genderWord(kid))}
        role="heading"
        aria-level={2}
        style={styles.heading}
      />
      {others.map((person) => (
        <ShareUserItem
          key={`${person.invitation_id} ${person.email}`}
          person={person}
          onEdit={() => onEdit(person)}
          onRemove={() => kid && dispatch(deleteSharedUser({ kidId: kid.id, sharedUser: person }))}
        />
      ))}
      <AddNewRow title={strings('share_add_new')} onPress={addNew} />
    </PageScroll>
  );
}

interface ShareUserItemProps {
  person: SharedUserRecord;
  onEdit: () => void;
  onRemove: () => void;
}

/** The owner's entry can neither be changed nor removed. */
function ShareUserItem({ person, onEdit, onRemove }: ShareUserItemProps) {
  const language = useAppSelector((state) => state.language.language);
  const fixed = isOwner(person);
  const name = person.name || person.email;
  const remove = {
    label: strings('remove'),
    icon: 'trash-can-outline',
    color: COLORS.red_text,
    onPress: onRemove,
  } as const;
  return (
    <SwipeRow of={name} actions={fixed ? [] : [remove]}>
      <View style={styles.row}>
        <PersonCircle person={person} />
        <View style={styles.texts}>
          <PersonName person={person} style={styles.name} />
          <DefaultText title={relationshipLabel(person.relation, language)} style={styles.relation} />
        </View>
        {!fixed && (
          <IconButton
            name="pencil"
            size={22}
            color={COLORS.primary}
            label={strings('edit_item', { item: name })}
            onPress={onEdit}
          />
        )}
      </View>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: isTablet ? 80 : 20, paddingTop: 24, paddingBottom: 40 },
  heading: {
    marginBottom: 16,
    fontSize: FONTSIZE.fontSize20,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  row: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    backgroundColor: 'white',
    borderBottomWidth: 1,
    borderColor: COLORS.separator,
  },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
  relation: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
});
