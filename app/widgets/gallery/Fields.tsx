/*
 * Shows the input widgets empty, filled, with an error and read only. Text and date fields each
 * get a Bound of their own, which holds their value, so typing in one leaves the others alone. The
 * pickers and the search field do not use that binding: their choices live in the state of Fields
 * and come back to them as props. The language is passed on to the widgets that take it as a prop,
 * while strings() follows the language that the gallery has switched to.
 */
import { useState } from 'react';
import type { Language } from '../../config/strings';
import { strings } from '../../config/strings';
import { AutocompleteInput } from '../AutocompleteInput';
import { DatePickerWrapper } from '../DatePickerWrapper';
import { InputValidator } from '../InputValidator';
import { Line } from '../layout';
import { MaterialDesignTextInput } from '../MaterialDesignTextInput';
import { LIST_LOOK, ModalDropdown } from '../ModalDropdown';
import { PickerWrapper } from '../PickerWrapper';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';
import { Bound } from './Bound';
import { LONG, Sample } from './Sample';

/**
 * Bound marks its field as touched, so this message is there at once, without anything being
 * submitted.
 */
const WRONG = 'This does not look right yet';
/**
 * Objects with a name, as the dropdown and the search rows read them. They are made once, outside
 * the component, so the chosen age stays the very object that is in the list.
 */
const AGES = ['0 - 3', '4 - 6', '7 - 9', '10 - 12'].map((name) => ({ name }));
/**
 * The value is what gets stored, the texts are looked up by language. Values may have gaps: 4 is
 * the third entry, so an entry has to be found by its value and not by its position.
 */
const RELATIONS = [
  { value: 1, language: { en: 'Mother', es: 'Madre' } },
  { value: 2, language: { en: 'Father', es: 'Padre' } },
  { value: 4, language: { en: 'Grandmother', es: 'Abuela' } },
];

export function Fields({ language }: { language: Language }) {
  // Holds the whole option, unlike the relation below, because the dropdown takes and returns the
  // object itself.
  const [age, setAge] = useState(AGES[0]);
  // Holds only the value: 1 is found again in RELATIONS and shown as "Mother" or "Madre".
  const [relation, setRelation] = useState(1);
  // Both what is typed and what is tapped end up here: a tapped row puts its full name into the
  // field, and the list is then filtered by that name.
  const [search, setSearch] = useState('');
  // Each name includes the empty text, so without this check an empty field would list all ages.
  // Typing "1" finds "10 - 12"; typing "0" finds that and "0 - 3".
  const found = search ? AGES.filter(({ name }) => name.includes(search)) : [];
  return (
    <>
      <Sample name="MaterialDesignTextInput">
        <Bound>
          {(field) => <MaterialDesignTextInput {...field} placeholder={strings('firstname')} fieldName="firstname" />}
        </Bound>
        <Bound start={LONG}>
          {(field) => (
            <MaterialDesignTextInput {...field} placeholder="Shortened" fieldName="nickName" showLimitedText />
          )}
        </Bound>
        <Bound start="secret">
          {(field) => (
            <MaterialDesignTextInput {...field} placeholder="Password" fieldName="password" secureTextEntry />
          )}
        </Bound>
        <Bound start="x" error={WRONG}>
          {(field) => <MaterialDesignTextInput {...field} placeholder="With an error" fieldName="parent_email" />}
        </Bound>
        <Bound start="Read only">
          {(field) => <MaterialDesignTextInput {...field} placeholder="Read only" editable={false} />}
        </Bound>
      </Sample>
      <Sample name="InputValidator">
        <Bound>{(field) => <InputValidator {...field} placeholder="Your answer" />}</Bound>
        <Bound start="x" error={WRONG}>
          {(field) => <InputValidator {...field} placeholder="With an error" />}
        </Bound>
        <Bound start={LONG}>
          {(field) => <InputValidator {...field} multiline numberOfLines={4} placeholder="Several lines" />}
        </Bound>
        <Bound start="Read only">
          {(field) => <InputValidator {...field} editable={false} placeholder="Read only" />}
        </Bound>
      </Sample>
      <Sample name="DatePickerWrapper">
        <Bound>{(field) => <DatePickerWrapper {...field} language={language} />}</Bound>
        <Bound error={WRONG}>
          {(field) => <DatePickerWrapper {...field} language={language} fieldName="expectedDueDate" restrictTime />}
        </Bound>
        <Bound>{(field) => <DatePickerWrapper {...field} language={language} isChild noBoarders />}</Bound>
      </Sample>
      <Sample name="PickerWrapper">
        <PickerWrapper
          label="Relationship"
          options={RELATIONS}
          selectedOption={relation}
          onDone={setRelation}
          language={language}
        >
          <DefaultText title={RELATIONS.find(({ value }) => value === relation)?.language[language]} />
        </PickerWrapper>
      </Sample>
      <Sample name="ModalDropdown">
        <ModalDropdown label="Age" options={AGES} selectedMilestones={age} onSelect={setAge} dropdownStyle={LIST}>
          <DefaultText title={age?.name} />
        </ModalDropdown>
        <ModalDropdown options={AGES} disabled />
      </Sample>
      <Sample name="AutocompleteInput">
        <AutocompleteInput
          data={found}
          defaultValue={search}
          onChangeText={setSearch}
          _clearText={() => setSearch('')}
          placeholder={strings('search_by_category')}
          renderItem={({ item }) => (
            <Touchable onPress={() => setSearch(item.name)}>
              <DefaultText title={item.name} />
              <Line />
            </Touchable>
          )}
        />
        <AutocompleteInput defaultValue="Shared with Ana" familyShare placeholder="Name" />
      </Sample>
    </>
  );
}

/**
 * The width comes after the spread and so wins over one in LIST_LOOK. Standing below Fields is no
 * problem, since it is read when the component renders, after the module has run.
 */
const LIST = { ...LIST_LOOK, width: 220 };
