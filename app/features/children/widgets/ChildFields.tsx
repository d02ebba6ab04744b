import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { _wl_relationship } from '../../../config/relationships';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Checkbox, DefaultText } from '../../../widgets';
import { DatePickerWrapper } from '../../../widgets/DatePickerWrapper';
import { FieldError } from '../../../widgets/FieldError';
import { Icon } from '../../../widgets/icons/Icon';
import { PickerWrapper } from '../../../widgets/PickerWrapper';
import { TextField } from '../../../widgets/TextField';
import { WaitingNote } from '../../../widgets/WaitingNote';
import type { GenderIndex } from '../kidRequest';
import type { ChildForm } from '../useChildForm';
import { Choices } from './Choices';

const boy = require('../../../../src/assets/images/v4/boy.png');
const girl = require('../../../../src/assets/images/v4/girl.png');
const pregnant = require('../../../../src/assets/images/v4/pregnant.png');

interface ChildFieldsProps {
  form: ChildForm;
  /** Offers the choice between a born and an expected child. */
  asksIfBorn?: boolean;
  editable?: boolean;
  /** Professional accounts name the parent; the address is fixed once the parent has accepted. */
  parent?: 'editable' | 'fixed';
}

/** What is asked about a child, from the question whether it is born to the user's relationship to it. */
export function ChildFields({ form, asksIfBorn = false, editable = true, parent }: ChildFieldsProps) {
  const language = useAppSelector((state) => state.language.language);
  const { fields, errors, early, kid } = form;
  const { prenatal } = kid;
  const date = { language, isChild: true, editable };

  const toggleEarly = () => {
    fields.change({ early: early ? '' : 'yes' });
    if (!early) showAlert(strings('baby_born_premature_text'));
  };

  return (
    <View style={styles.fields}>
      <WaitingNote since={fields.waitingSince} />
      {asksIfBorn && (
        <>
          <DefaultText title={strings('my_baby_is')} style={styles.question} />
          <Choices
            label={strings('my_baby_is')}
            choices={[
              { value: false, label: strings('born'), picture: boy },
              { value: true, label: strings('coming_soon'), picture: pregnant },
            ]}
            chosen={prenatal}
            onChoose={(isExpected) => fields.change({ prenatal: isExpected ? 'yes' : '' })}
            disabled={!editable}
          />
        </>
      )}
      <View>
        <Choices<GenderIndex>
          label={strings('gender')}
          choices={[
            { value: 0, label: strings('girl'), picture: girl },
            { value: 1, label: strings('boy'), picture: boy },
            ...(prenatal ? [{ value: -1 as const, label: strings('gender_unknown') }] : []),
          ]}
          chosen={kid.genderIndex}
          onChoose={(index) => fields.change({ gender: String(index) })}
          disabled={!editable}
        />
        <FieldError error={errors.gender} background="white" />
      </View>
      <TextField
        placeholder={strings('firstname_or_nickname')}
        fieldName="nickName"
        editable={editable}
        {...fields.bind('firstname', errors.firstname)}
      />
      {prenatal ? (
        <DatePickerWrapper
          fieldName="expectedDueDate"
          restrictTime
          {...date}
          {...fields.bind('expectedDueDate', errors.expectedDueDate)}
        />
      ) : (
        <>
          <DatePickerWrapper restrictTime {...date} {...fields.bind('dateOfBirth', errors.dateOfBirth)} />
          <Checkbox
            label={strings('baby_born_prematurely')}
            checked={early}
            onPress={toggleEarly}
            disabled={!editable}
          />
          {early && (
            <DatePickerWrapper
              fieldName="dueDate"
              babyBornPrematurely
              {...date}
              {...fields.bind('originalDueDate', errors.originalDueDate)}
            />
          )}
        </>
      )}
      {parent ? (
        <TextField
          placeholder={strings('parents_email')}
          fieldName="parent_email"
          keyboardType="email-address"
          editable={parent === 'editable'}
          {...fields.bind('parents_email', errors.parents_email)}
        />
      ) : (
        <RelationshipField
          error={errors.relationship}
          relationship={kid.relationship}
          onChoose={(id) => fields.change({ relationship: String(id) })}
          editable={editable}
        />
      )}
    </View>
  );
}

interface RelationshipFieldProps {
  relationship: number;
  onChoose: (id: number) => void;
  error?: string;
  editable: boolean;
}

function RelationshipField({ relationship, onChoose, error, editable }: RelationshipFieldProps) {
  const language = useAppSelector((state) => state.language.language);
  const chosen = _wl_relationship.find(({ value }) => value === relationship);
  return (
    <View>
      <PickerWrapper
        label={_wl_relationship[0]?.language[language] ?? ''}
        options={_wl_relationship}
        selectedOption={relationship}
        onDone={onChoose}
        language={language}
        disabled={!editable}
      >
        <View style={styles.relationship}>
          <DefaultText
            title={chosen?.language[language]}
            style={[styles.relationshipText, relationship === 0 && styles.prompt]}
          />
          <Icon name="chevron-down" size={22} color={COLORS.inactiveIcon} />
        </View>
      </PickerWrapper>
      <FieldError error={error} background="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 14 },
  question: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.titleText },
  relationship: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  relationshipText: { flex: 1, fontSize: 15, color: COLORS.inputTextColor },
  prompt: { color: '#626364' },
});
