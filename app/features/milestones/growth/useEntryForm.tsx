import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { Popup } from '../../../widgets/Popup';
import type { KidRecord } from '../../children/records';
import type { VitalRecord } from '../vitals';
import { BADGE_SPACE } from '../widgets/BadgeCard';
import { removeEntry, saveEntry } from './entryActions';
import { GrowthVitals } from './GrowthVitals';
import type { GrowthUnits, MeasureLook } from './measures';

interface OpenForm {
  /** Counts the openings: each begins afresh. */
  opening: number;
  kid: KidRecord;
  measure: MeasureLook;
  edited?: VitalRecord;
}

/** The popup in which growth entries are made, changed and deleted. It belongs to the child it was opened for. */
export function useEntryForm(units: GrowthUnits) {
  const dispatch = useAppDispatch();
  const [form, setForm] = useState<OpenForm>();
  const [isOpen, setOpen] = useState(false);
  const opening = useRef(0);

  const open = (kid: KidRecord, measure: MeasureLook, edited?: VitalRecord) => {
    opening.current += 1;
    setForm({ opening: opening.current, kid, measure, edited });
    setOpen(true);
  };
  const close = () => setOpen(false);

  const save = async ({ opening: saved, kid, edited }: OpenForm, entry: VitalRecord) => {
    const isSaved = await dispatch(saveEntry(kid.id, entry, edited));
    if (isSaved && saved === opening.current) close(); // a slow answer leaves the next form open
  };

  const element = (
    <Popup
      visible={isOpen}
      label={strings(form?.edited ? 'edit_growth_vitals' : 'add_growth_vitals')}
      dim={0.56}
      onClose={close}
      style={styles.popup}
    >
      {form && (
        <GrowthVitals
          key={form.opening}
          selectedVitals={form.edited}
          units={units}
          earliest={form.kid.dob}
          measure={form.measure}
          addVitals={(entry) => save(form, entry)}
          deleteVitals={(entry) => {
            close();
            dispatch(removeEntry(form.kid.id, entry));
          }}
          _onClose={close}
        />
      )}
    </Popup>
  );
  return { open, element };
}

const styles = StyleSheet.create({ popup: { width: 360, ...BADGE_SPACE } });
