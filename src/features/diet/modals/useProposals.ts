import { useEffect, useEffectEvent, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { sleep } from '@/core/sleep';

/** The loader stays this long after the answer. */
const DELAY_MS = 500;

/**
 * For the content of a modal: what the service proposes instead of a meal or an ingredient, loaded
 * when the content appears and undefined until then. A failure closes the modal.
 */
export function useProposals<Proposal>(
  load: () => Promise<Proposal[] | undefined>,
  onClose: () => void,
): Proposal[] | undefined {
  const [proposals, setProposals] = useState<Proposal[]>();
  const request = useEffectEvent(load);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    let isOpen = true;
    async function propose() {
      try {
        const answer = await request();
        await sleep(DELAY_MS);
        setProposals(answer ?? []);
      } catch (error) {
        if (!isOpen) return;
        close();
        manageErrors(error);
      }
    }
    void propose();
    return () => {
      isOpen = false;
    };
  }, []);

  return proposals;
}
