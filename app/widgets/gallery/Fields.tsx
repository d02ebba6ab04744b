import { useState } from 'react';
import type { Language } from '../../config/strings';
import { strings } from '../../config/strings';
import { AutocompleteInput } from '../AutocompleteInput';
import { DatePickerWrapper } from '../DatePickerWrapper';
import { InputValidator } from '../InputValidator';
import { Line } from '../layout';
import { MaterialDesignTextInput } from '../MaterialDesignTextInput';
import { ModalDropdown } from '../ModalDropdown';
import { PickerWrapper } from '../PickerWrapper';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';
import { LONG, Sample } from './Sample';

const wrong = { touched: true, error: 'This does not look right yet' };
const AGES = ['0 - 3', '4 - 6', '7 - 9', '10 - 12'].map((name) => ({ name }));
const RELATIONS = [
  { value: 1, language: { en: 'Mother', es: 'Madre' } },
  { value: 2, language: { en: 'Father', es: 'Padre' } },
  { value: 4, language: { en: 'Grandmother', es: 'Abuela' } },
];

export function Fields({ language }: { language: Language }) {
  const field = useField;
  const [age, setAge] = useState(AGES[0]);
  const [relation, setRelation] = useState(1);
  const [search, setSearch] = useState('');
  const found = search ? AGES.filter(({ name }) => name.includes(search)) : [];
  return (
    <>
      <Sample name="MaterialDesignTextInput">
        <MaterialDesignTextInput {...field('')} placeholder={strings('firstname')} fieldName="firstname" />
        <MaterialDesignTextInput {...field(LONG)} placeholder="Shortened" fieldName="nickName" showLimitedText />
        <MaterialDesignTextInput {...field('secret')} placeholder="Password" fieldName="password" secureTextEntry />
        <MaterialDesignTextInput {...field('x')} meta={wrong} placeholder="With an error" fieldName="parent_email" />
        <MaterialDesignTextInput {...field('Read only')} placeholder="Read only" editable={false} />
      </Sample>
      <Sample name="InputValidator">
        <InputValidator {...field('')} editable placeholder="Your answer" />
        <InputValidator {...field('x')} editable meta={wrong} placeholder="With an error" />
        <InputValidator {...field(LONG)} editable multiline numberOfLines={4} placeholder="Several lines" />
        <InputValidator {...field('Read only')} placeholder="Read only" />
      </Sample>
      <Sample name="DatePickerWrapper">
        <DatePickerWrapper {...field('')} language={language} />
        <DatePickerWrapper {...field('')} meta={wrong} language={language} fieldName="expectedDueDate" restrictTime />
        <DatePickerWrapper {...field('')} language={language} isChild noBoarders />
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

const LIST = {
  backgroundColor: 'white',
  borderRadius: 5,
  width: 220,
  boxShadow: '0 2px 10px rgba(0,0,0,0.2)',
} as const;

function useField(start: string) {
  const [value, onChange] = useState(start);
  return { input: { value, onChange }, meta: {} };
}
