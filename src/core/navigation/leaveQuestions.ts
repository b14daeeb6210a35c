import { showAlert } from '@/platform/showAlert';

/** What open screens ask before something else takes their place, by the keys of their routes. */
export const leaveQuestions = new Map<string, () => string | undefined>();

export const askToLeave = (question: string, leave: () => void): void =>
  showAlert(question, '', [
    { text: 'Nie', style: 'cancel' },
    { text: 'Tak, wychodzę', style: 'destructive', onPress: leave },
  ]);
