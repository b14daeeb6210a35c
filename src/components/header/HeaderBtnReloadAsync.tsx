import { HeaderBtnReload } from './HeaderBtnReload';
import { HeaderSpinner } from './HeaderSpinner';

type Props = {
  /** Starts a reload and returns its promise. */
  handlePress: () => unknown;
  /** The screen is loading for another reason. */
  isLoading?: boolean;
};

/** A reload button that turns into a spinner while loading is under way. */
export const HeaderBtnReloadAsync = ({ handlePress, isLoading = false }: Props) =>
  isLoading ? <HeaderSpinner /> : <HeaderBtnReload handlePress={handlePress} />;
