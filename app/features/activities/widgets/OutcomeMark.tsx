import { strings } from '../../../config/strings';
import { DefaultIcon } from '../../../widgets';
import type { HistoryKind } from '../../children/marks';
import { OUTCOMES } from '../outcomes';

/** How an activity went, beside its title: an icon that is also read out. */
export function OutcomeMark({ kind }: { kind: Exclude<HistoryKind, 'favorites'> }) {
  const outcome = OUTCOMES.find((each) => each.kind === kind);
  if (!outcome) return null;
  const { icon, colour, label } = outcome;
  const words = kind === 'completed' ? `${strings('completed')}, ${strings(label)}` : strings(label);
  return <DefaultIcon name={icon} size={20} color={colour} label={words} />;
}
