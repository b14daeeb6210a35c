import { Icon } from '@/components/Icon';
import { useTheme } from '@/core/theme/useTheme';
import { CentredColumn } from './CentredColumn';
import { Notice } from './Notice';

/** A day of the plan whose meals the experts haven't published yet. */
export function ComingSoon() {
  const theme = useTheme();
  return (
    <CentredColumn>
      <Icon name="hourglass-outline" size={46} color={theme.colorPrimary} />
      <Notice title={'Posiłki z tego dnia będą \nwidoczne wkrótce.'} />
    </CentredColumn>
  );
}
