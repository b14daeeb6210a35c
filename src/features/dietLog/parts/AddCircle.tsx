import { useNavigation } from '@react-navigation/native';
import { announceResult } from '@/components/announce';
import { RoundButton } from '@/components/RoundButton';
import { useTheme } from '@/core/theme/useTheme';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useIfThere } from '@/core/useIfThere';
import { uuidv4 } from '@/core/uuidv4';
import { useState } from 'react';
import { addOnce, unseenAdditions } from '../actions/addOnce';
import type { DietLogAddition } from '../records';

type Props = {
  /** What is added. */
  name: string;
  /** Once the promise it returns has settled well, the circle says so; it can be pressed again. */
  add: () => unknown;
};

/** Puts something into the diary with one press. */
export function AddCircle({ name, add }: Props) {
  const theme = useTheme();
  const [isAdded, setAdded] = useState(false);
  const press = () => {
    const adding = add();
    if (!(adding instanceof Promise)) return;
    return adding.then(() => {
      setAdded(true);
      announceResult(`Dodano: ${name}`);
    });
  };
  return (
    <RoundButton
      icon={isAdded ? 'checkmark' : 'add'}
      label={`${isAdded ? 'Dodano, dodaj ponownie' : 'Dodaj'}: ${name}`}
      action={press}
      size={40}
      iconSize={19}
      color={isAdded ? theme.accent : theme.inputPlaceholder}
      spinnerColor="#999999"
      hitSlop={6}
    />
  );
}

type EntryProps = {
  name: string;
  request: DietLogAddition;
  /** Only called while the user is still on the screen. */
  onSuccess?: () => void;
};

/** Logs the same with each press. */
export function AddEntry({ name, request, onSuccess = () => undefined }: EntryProps) {
  const dispatch = useAppDispatch();
  const [key] = useState(uuidv4);
  const [unseen] = useState(unseenAdditions);
  const navigation = useNavigation();
  const succeed = useIfThere(() => {
    if (navigation.isFocused()) onSuccess();
  });
  return (
    <AddCircle name={name} add={() => dispatch(addOnce(key, request, unseen)).then(succeed)} />
  );
}
