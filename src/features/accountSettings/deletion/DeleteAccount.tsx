import { useState } from 'react';
import { DeleteForm } from './DeleteForm';
import { DeleteInfo } from './DeleteInfo';

/** Closing the account: first what it means, then the form. */
export function DeleteAccount() {
  const [show, setShow] = useState(false);
  return show ? <DeleteForm /> : <DeleteInfo setShow={setShow} />;
}
