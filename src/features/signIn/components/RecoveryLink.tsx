/*
 * A `FormLink` with a fixed caption; the caller decides where it leads.
 */
import { FormLink } from './FormLink';

export const RecoveryLink = ({ handlePress }: { handlePress: () => unknown }) => (
  <FormLink text="Nie pamiętasz hasła?" handlePress={handlePress} />
);
