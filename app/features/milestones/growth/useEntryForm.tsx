import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '../../../config/strings';
import { draftOf } from '../../../core/store/form';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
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
  /** The day for which it has last tried to save. */
  triedDay?: string;
}

/** The popup in which growth entries are made, changed and deleted. It belongs to the child it was opened for. */
export function useEntryForm(units: GrowthUnits) {
  const dispatch = useAppDispatch();
  const [form, setForm] = useState<OpenForm>();
  const [isOpen, setOpen] = useState(false);
  /** The form in view. A slow answer may find it closed, or the next one open. */
  const shown = useRef<OpenForm>(undefined);
  useEffect(
    () => () => {
      shown.current = undefined;
    },
    [],
  );

  const open = (kid: KidRecord, measure: MeasureLook, edited?: VitalRecord) => {
    shown.current = { opening: (form?.opening ?? 0) + 1, kid, measure, edited };
    setForm(shown.current);
    setOpen(true);
  };
  const close = () => {
    shown.current = undefined;
    setOpen(false);
  };

  // as it is now: another phone may change it while the form is open
  const entries = useAppSelector(({ vitals }) => form && vitals._wl_vitals[form.kid.id]);
  const listed = entries?.find(({ date }) => date === form?.edited?.date);

  const draft = form && draftOf('growthVitalForm', form.kid.id);
  /** A tap beside the form, for example to close the keyboard, must not lose what was typed. */
  const hasEntered = useAppSelector((state) =>
    Object.entries(state.form).some(([name, fields]) => draft && name.startsWith(draft) && fields?.since),
  );

  const save = async (saved: OpenForm, entry: VitalRecord) => {
    const isOpen = () => shown.current === saved;
    const { kid, triedDay } = saved;
    saved.triedDay = entry.date;
    // if the other parent has deleted or moved it, it is saved as it is in the form
    const isSaved = await dispatch(saveEntry(kid.id, entry, listed, { isOpen, triedDay }));
    if (isSaved && isOpen()) close();
    return isSaved;
  };

  const element = (
    <Popup
      visible={isOpen}
      label={strings(form?.edited ? 'edit_growth_vitals' : 'add_growth_vitals')}
      dim={0.56}
      firm={hasEntered}
      onClose={close}
      style={styles.popup}
    >
      {form && (
        <GrowthVitals
          key={form.opening}
          kidId={form.kid.id}
          selectedVitals={listed ?? form.edited}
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
