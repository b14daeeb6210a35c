import { showAlert } from '@/platform/showAlert';

/** Asks before something goes for good, and resolves with whether the user wants it. */
export const askToRemove = (question: string): Promise<boolean> =>
  new Promise((resolve) => {
    showAlert('', question, [
      { text: 'Nie', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Tak, usuwam!', style: 'destructive', onPress: () => resolve(true) },
    ]);
  });
