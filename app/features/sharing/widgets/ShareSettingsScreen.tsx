import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { _wl_relationship_to_child } from '../../../config/relationships';
import { strings } from '../../../config/strings';
import { formateEmail } from '../../../core/helpers/emailAddress';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { isTablet } from '../../../platform/device';
import { DefaultText, InputValidator } from '../../../widgets';
import { FieldError } from '../../../widgets/FieldError';
import { FormScroll } from '../../../widgets/FormScroll';
import { Icon } from '../../../widgets/icons/Icon';
import { PickerWrapper } from '../../../widgets/PickerWrapper';
import { nameOrBaby } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { addressProblem, addressRefusal } from '../addresses';
import { isPending, knownPeople } from '../people';
import { sharedUsersOf } from '../selectors';
import type { SharedUserRecord } from '../sharedUsers';
import { resetShareChildForm } from '../sharedUsersActions';
import { continued, missingEntry, related, type ShareFlow, withMissing, withPerson } from '../shareFlow';
import { NameField } from './NameField';
import { PersonCircle } from './PersonCircle';
import { PersonName } from './PersonName';
import { ShareUserBottomPagination } from './ShareUserBottomPagination';
import { ShareUsersWithName } from './ShareUsersWithName';

interface ShareSettingsScreenProps {
  flow: ShareFlow;
  onChange: (flow: ShareFlow) => void;
  onBack: () => void;
}

/** The first step of sharing: who the person is. */
export function ShareSettingsScreen({ flow, onChange, onBack }: ShareSettingsScreenProps) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const ownEmail = useAppSelector((state) => state.user.user.email);
  const lists = useAppSelector((state) => state.sharedUsers._wl_shared_users);
  const listed = useAppSelector((state) => sharedUsersOf(state, kid?.id));
  const { selectedShareUser: person, formData, settingsError } = flow;
  const fields = useForm('share_child', { email: formData?.email ?? person?.email });
  const [refused, setRefused] = useState<{ email: string; error: string }>();

  const people = kid ? knownPeople(lists, kid, ownEmail) : [];
  const accepted = person !== undefined && !isPending(person);
  const typed = fields.value('email');
  const emailError = addressProblem(typed) ?? (refused?.email === typed ? refused.error : undefined);

  const changeShareUser = (picked?: SharedUserRecord) => {
    Keyboard.dismiss(); // a field that is being typed in keeps its text
    dispatch(resetShareChildForm());
    onChange(withPerson(picked));
  };
  const next = () => {
    Keyboard.dismiss();
    fields.touch('email');
    if (addressProblem(typed)) return;
    const missing = missingEntry(flow);
    const address = formateEmail(typed);
    const error = addressRefusal(address, { ownEmail, listed, person });
    if (missing) onChange(withMissing(flow, missing));
    else if (error) setRefused({ email: typed, error });
    else onChange(continued(flow, address));
  };

  return (
    <>
      <FormScroll contentStyle={styles.page}>
        {flow.isEdit && person && !accepted ? (
          <PendingHeader person={person} />
        ) : (
          <>
            <DefaultText
              title={strings('share_setting_title', { name: nameOrBaby(kid) })}
              role="heading"
              aria-level={2}
              style={styles.title}
            />
            {!flow.isEdit && (
              <ShareUsersWithName people={people} selectedShareUser={person} changeShareUser={changeShareUser} />
            )}
          </>
        )}
        <NameField
          flow={flow}
          people={people}
          locked={accepted && Boolean(person.name)}
          onChange={onChange}
          onPick={changeShareUser}
        />
        <InputValidator
          {...fields.bind('email', emailError)}
          placeholder={strings('email')}
          keyboardType="email-address"
          autoCapitalize="none"
          editable={!accepted || !person.email}
          style={accepted && Boolean(person.email) && styles.locked}
          customStyles={styles.field}
        />
        <RelationshipPicker
          value={flow.relationship}
          error={settingsError.relationship}
          onChoose={(relationship) => onChange(related(flow, relationship))}
        />
        <DefaultText title={strings('change_user_profile')} style={styles.note} />
      </FormScroll>
      <ShareUserBottomPagination step="settings" buttonTitle={strings('next')} handleSubmit={next} onBack={onBack} />
    </>
  );
}

const PendingHeader = ({ person }: { person: SharedUserRecord }) => (
  <View style={styles.pending}>
    <PersonCircle person={person} size={64} />
    <PersonName person={person} role="heading" aria-level={2} style={styles.title} />
  </View>
);

interface RelationshipPickerProps {
  value: number;
  error?: boolean;
  onChoose: (value: number) => void;
}

function RelationshipPicker({ value, error, onChoose }: RelationshipPickerProps) {
  const language = useAppSelector((state) => state.language.language);
  const labelOf = (row: number) =>
    _wl_relationship_to_child.find((entry) => entry.value === row)?.language[language] ?? '';
  return (
    <View>
      <PickerWrapper
        label={labelOf(0)}
        options={_wl_relationship_to_child}
        selectedOption={value}
        onDone={onChoose}
        language={language}
        bluebackground
      >
        <View style={styles.relationship}>
          <DefaultText title={labelOf(value)} style={[styles.relationshipText, value === 0 && styles.prompt]} />
          <Icon name="chevron-down" size={22} color={COLORS.inactiveIcon} />
        </View>
      </PickerWrapper>
      <FieldError error={error ? strings('relationship_validation_error') : undefined} background="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingHorizontal: isTablet ? 80 : 20, gap: 16 },
  title: {
    fontSize: FONTSIZE.fontSize20,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  pending: { alignItems: 'center', gap: 10 },
  field: { backgroundColor: COLORS.light_blue_background, fontSize: 16, minHeight: 48 },
  locked: { opacity: 0.3 },
  relationship: { flexDirection: 'row', alignItems: 'center', minHeight: 46 },
  relationshipText: { flex: 1, fontSize: 16, color: COLORS.inputTextColor },
  prompt: { color: COLORS.slateGray },
  note: { fontSize: FONTSIZE.categoryText, fontFamily: FONTS.fontDefaultItalic, color: COLORS.slateGray },
});
