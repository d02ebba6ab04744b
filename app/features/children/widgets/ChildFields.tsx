import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { _wl_relationship } from '../../../config/relationships';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Checkbox, DefaultText } from '../../../widgets';
import { DatePickerWrapper } from '../../../widgets/DatePickerWrapper';
import { FieldError } from '../../../widgets/FieldError';
import { Icon } from '../../../widgets/icons/Icon';
import { PickerWrapper } from '../../../widgets/PickerWrapper';
import { TextField } from '../../accounts/widgets/TextField';
import type { GenderIndex } from '../addChild';
import { onChangeBabyBornPrematurely, onChangeChildRelationship, updateGenderIndex } from '../addChildActions';
import type { ChildForm } from '../useChildForm';
import { Choices } from './Choices';

const boy = require('../../../../src/assets/images/v4/boy.png');
const girl = require('../../../../src/assets/images/v4/girl.png');
const pregnant = require('../../../../src/assets/images/v4/pregnant.png');

interface ChildFieldsProps {
  form: ChildForm;
  prenatal: boolean;
  /** Without it the choice between a born and an expected child is not offered. */
  onPrenatal?: (prenatal: boolean) => void;
  editable?: boolean;
  /** Professional accounts name the parent; the address is fixed once the parent has accepted. */
  parent?: 'editable' | 'fixed';
}

/** What is asked about a child, from the question whether it is born to the user's relationship to it. */
export function ChildFields({ form, prenatal, onPrenatal, editable = true, parent }: ChildFieldsProps) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const { fields, errors, early, kid } = form;
  const date = { language, isChild: true, editable };

  const toggleEarly = () => {
    dispatch(onChangeBabyBornPrematurely(!early));
    if (!early) showAlert(strings('baby_born_premature_text'));
  };

  return (
    <View style={[styles.fields, !editable && styles.fixed]}>
      {onPrenatal && (
        <>
          <DefaultText title="My Baby is :" style={styles.question} />
          <Choices
            label="My Baby is"
            choices={[
              { value: false, label: 'Here', picture: boy },
              { value: true, label: 'Coming soon', picture: pregnant },
            ]}
            chosen={prenatal}
            onChoose={onPrenatal}
            disabled={!editable}
          />
        </>
      )}
      <Choices<GenderIndex>
        label={strings('gender')}
        choices={[
          { value: 0, label: strings('girl'), picture: girl },
          { value: 1, label: strings('boy'), picture: boy },
          ...(prenatal ? [{ value: -1 as const, label: "We don't know yet" }] : []),
        ]}
        chosen={kid.genderIndex}
        onChoose={(index) => dispatch(updateGenderIndex(index))}
        disabled={!editable}
      />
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
        <RelationshipField error={errors.relationship} relationship={kid.relationship} editable={editable} />
      )}
    </View>
  );
}

interface RelationshipFieldProps {
  relationship: number;
  error?: string;
  editable: boolean;
}

function RelationshipField({ relationship, error, editable }: RelationshipFieldProps) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const chosen = _wl_relationship.find(({ value }) => value === relationship);
  return (
    <View>
      <PickerWrapper
        label={_wl_relationship[0]?.language[language] ?? ''}
        options={_wl_relationship}
        selectedOption={relationship}
        onDone={(value) => dispatch(onChangeChildRelationship(value))}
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
  fixed: { opacity: 0.5 },
  question: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.titleText },
  relationship: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  relationshipText: { flex: 1, fontSize: 15, color: COLORS.inputTextColor },
  prompt: { color: '#626364' },
});
