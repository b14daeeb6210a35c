import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { settingsInfo } from '@/components/photo/settingsInfo';
import { attempt } from '@/core/attempt';
import { manageErrors } from '@/core/errors/manageErrors';
import { contacts } from '@/platform/contacts';
import { keyValueStore } from '@/platform/keyValueStore';
import { permissions } from '@/platform/permissions';
import { follows } from '../people/follow';
import { searchContactsAPI, type ContactMatch } from '../requests';
import {
  contactsDisplayList,
  contactsFormatDataToAPI,
  contactsObjectWithContacts,
  type ContactItem,
  type NumberedContacts,
} from './matchContacts';

/**
 * "init": until it is known whether the user has agreed to reading the contacts; "": the user is to be
 * asked; "pending": they load by themselves.
 */
type Status = 'init' | '' | 'pending' | 'refreshing' | 'done';

/** The user has agreed before, and the contacts could be read: the screen loads them by itself. */
const CONSENT_KEY = '@socialContacts';

/** Whom of the phone's address book the community knows. Nothing of it stays on the device. */
export function useContacts() {
  const [status, setStatus] = useState<Status>('init');
  const [items, setItems] = useState<ContactItem[]>([]);
  const latest = useRef(0);
  /** How often somebody was followed, or no longer. */
  const changes = useRef(0);

  const findMembers = async (numbered: NumberedContacts): Promise<ContactMatch[]> => {
    const changesBefore = changes.current;
    const members = await searchContactsAPI(contactsFormatDataToAPI(numbered));
    // If somebody was followed meanwhile, the answer may not know of it yet.
    return changes.current === changesBefore ? members : findMembers(numbered);
  };

  const load = async (pending?: Status): Promise<void> => {
    latest.current += 1;
    const number = latest.current;
    if (pending) setStatus(pending);
    if (!(await mayRead())) return setStatus('');
    let isRead = false;
    try {
      const numbered = contactsObjectWithContacts(await contacts.readAll());
      const members = await findMembers(numbered);
      if (number !== latest.current) return;
      setItems(contactsDisplayList(numbered, members));
      isRead = true;
    } catch (failure) {
      if (number !== latest.current) return;
      manageErrors(failure);
    }
    setStatus(isRead ? 'done' : '');
    await attempt(() => keyValueStore.setText(CONSENT_KEY, String(isRead)));
  };

  follows.useNews(({ profileKey, my_buddy }) => {
    changes.current += 1;
    setItems((before) =>
      before.map((item) =>
        item.profile?.public_key === profileKey ? { ...item, my_buddy } : item,
      ),
    );
  });

  const start = useEffectEvent((hasAgreed: boolean) => {
    if (hasAgreed) void load('pending');
    else setStatus('');
  });
  useEffect(() => {
    keyValueStore.getText(CONSENT_KEY).then(
      (consent) => start(consent === 'true'),
      () => start(false),
    );
    return () => {
      latest.current += 1;
    };
  }, []);

  return {
    status,
    items,
    /** The user agrees. */
    accept: () => load(),
    refresh: () => load('refreshing'),
  };
}

/** Asks where the phone lets the app; else it says where the permission is given. */
async function mayRead(): Promise<boolean> {
  const state = await permissions.check('contacts');
  const answer = state === 'denied' ? await permissions.request('contacts') : state;
  // "limited": an iPhone lets its user choose the contacts that the app may see.
  if (answer === 'granted' || answer === 'limited') return true;
  if (answer !== 'denied') {
    settingsInfo('Pozwól na dostep do kontaktów w ustawieniach urządzenia i spróbuj jeszcze raz.');
  }
  return false;
}
