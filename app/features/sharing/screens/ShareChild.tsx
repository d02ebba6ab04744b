import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useBackStep } from '../../../core/navigation/useBackStep';
import { useAppSelector } from '../../../core/store/hooks';
import { Container } from '../../../widgets';
import { selectedKid } from '../../children/selectors';
import { sharedUsersOf } from '../selectors';
import { backToSettings, editing, NEW_PERSON, OVERVIEW } from '../shareFlow';
import { EmptyShareScreen } from '../widgets/EmptyShareScreen';
import { ShareCoParentScreen } from '../widgets/ShareCoParentScreen';
import { ShareSettingsScreen } from '../widgets/ShareSettingsScreen';
import { ShareUserList } from '../widgets/ShareUserList';

/** With whom the selected child is shared, and the two steps by which that changes. */
export function ShareChild() {
  const kidId = useAppSelector((state) => selectedKid(state)?.id);
  return <SharingOfKid key={kidId} />; // what was entered for one child is never sent for another
}

function SharingOfKid() {
  const people = useAppSelector((state) => sharedUsersOf(state, selectedKid(state)?.id));
  const [flow, setFlow] = useState(OVERVIEW);
  useFocusEffect(useCallback(() => setFlow(OVERVIEW), []));

  const addNew = () => setFlow(NEW_PERSON);
  const gotIt = () => setFlow(OVERVIEW);
  const toSettings = () => setFlow(backToSettings);
  useBackStep({ overview: undefined, settings: gotIt, access: toSettings }[flow.step], flow.step);

  return (
    <Container scrolls={flow.step === 'overview'} style={{ backgroundColor: 'white' }}>
      {flow.step === 'settings' && <ShareSettingsScreen flow={flow} onChange={setFlow} onBack={gotIt} />}
      {flow.step === 'access' && flow.formData && (
        <ShareCoParentScreen
          formData={flow.formData}
          selectedShareUser={flow.selectedShareUser}
          triedEmail={flow.triedEmail}
          made={flow.choices}
          onChoose={(choose) => setFlow((now) => ({ ...now, choices: [...now.choices, choose] }))}
          onTry={(triedEmail) => setFlow((now) => ({ ...now, triedEmail }))}
          onBack={toSettings}
          gotIt={gotIt}
        />
      )}
      {flow.step === 'overview' &&
        // The owner's own entry alone is no sharing yet.
        (people.length > 1 ? (
          <ShareUserList people={people} addNew={addNew} onEdit={(person) => setFlow(editing(person))} />
        ) : (
          <EmptyShareScreen addNew={addNew} />
        ))}
    </Container>
  );
}
