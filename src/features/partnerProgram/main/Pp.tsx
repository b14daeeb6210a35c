import { useAppSelector } from '@/core/store/useAppSelector';
import { ppService } from '@/features/account/selectors';
import { BrowseScreen } from './BrowseScreen';
import { RegisterScreen } from './RegisterScreen';

/** The partner program: for partners what they earn, for everybody else the way in. */
export default function Pp() {
  const { active } = useAppSelector(ppService);
  return Number(active) === 1 ? <BrowseScreen /> : <RegisterScreen />;
}
