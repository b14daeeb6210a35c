import { RegisterForm } from './RegisterForm';

/** Changes where the commission goes. */
export default function SettingsScreen() {
  return <RegisterForm update />;
}
