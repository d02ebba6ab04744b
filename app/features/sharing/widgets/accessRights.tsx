import { View } from 'react-native';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { Checkbox } from '../../../widgets';
import { genderWord } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import type { AccessChoice } from '../access';
import { HelpHeading } from './HelpHeading';

interface RightsProps {
  choice: AccessChoice;
  onChange: (change: Partial<AccessChoice>) => void;
}

/** Which reports about the child the person sees. */
export const DevelopmentReports = ({ choice, onChange }: RightsProps) => (
  <View>
    <HelpHeading
      title={strings('development_reports')}
      help={[strings('development_info'), strings('development_info1')]}
    />
    <Checkbox
      label={strings('milestones_reports')}
      checked={choice.access_reports_milestones}
      onPress={() => onChange({ access_reports_milestones: !choice.access_reports_milestones })}
    />
    <Checkbox
      label={strings('activities_reports')}
      checked={choice.access_reports_activities}
      onPress={() => onChange({ access_reports_activities: !choice.access_reports_activities })}
    />
  </View>
);

/** Whether the person may share the child with others. */
export function SharingRights({ choice, onChange, locked }: RightsProps & { locked: boolean }) {
  const kid = useAppSelector(selectedKid);
  return (
    <View>
      <HelpHeading title={strings('sharing_rights')} help={[strings('sharing_rights_info')]} />
      <Checkbox
        label={strings('allow_to_share_child', genderWord(kid))}
        checked={choice.shareRights}
        disabled={locked}
        onPress={() => onChange({ shareRights: !choice.shareRights })}
      />
    </View>
  );
}
