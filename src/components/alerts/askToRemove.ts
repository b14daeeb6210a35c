import { showAlert } from '@/platform/showAlert';

/** Asks before something goes for good, and resolves with whether the user wants it. */
export const askToRemove = (
  question: string,
  { yes = 'Tak, usuwam!', no = 'Nie' } = {},
): Promise<boolean> =>
  new Promise((resolve) => {
    showAlert('', question, [
      { text: no, style: 'cancel', onPress: () => resolve(false) },
      { text: yes, style: 'destructive', onPress: () => resolve(true) },
    ]);
  });
