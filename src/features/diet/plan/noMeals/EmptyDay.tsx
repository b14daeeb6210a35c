import type { ReactNode } from 'react';
import { redirectToChat } from '@/core/navigation/redirects';
import { PILL_GREEN, PillButton } from '../../planStatus/PillButton';
import { CentredColumn } from './CentredColumn';
import { Notice } from './Notice';

type Props = {
  text: string;
  /** What else can be done. */
  children?: ReactNode;
};

/** A day without meals that should have some: the experts will know. */
export function EmptyDay({ text, children }: Props) {
  return (
    <CentredColumn>
      <Notice title={text} text="Jeśli to błąd, prosimy o kontakt" />
      <PillButton
        label="Wyślij wiadomość"
        icon="chatbox"
        color={PILL_GREEN}
        onPress={() => redirectToChat('', true)}
      />
      {children}
    </CentredColumn>
  );
}
