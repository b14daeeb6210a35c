import { ignoreSecondTap } from './secondTap';
import type * as phone from './showAlert';

type Alert = Parameters<typeof phone.showAlert>;

/** Without their answers yet. The first one is shown. */
const waiting: Alert[] = [];

export const isAlertOpen: typeof phone.isAlertOpen = (message) =>
  waiting.some(([, text]) => message === undefined || text === message);

/** React Native's own alert does nothing in a browser: this one is a real modal dialog. */
export const showAlert: typeof phone.showAlert = (...alert) => {
  waiting.push(alert);
  if (waiting.length === 1) show(alert);
};

function show([title, message, buttons, options]: Alert): void {
  const cancelable = options?.cancelable ?? false;
  const cancelButton = buttons?.find(({ style }) => style === 'cancel');
  const colors = getColors();
  let isAnswered = false;

  const dialog = create('dialog', {
    ...colors.box,
    boxSizing: 'border-box',
    width: 'min(340px, calc(100vw - 48px))',
    maxHeight: 'calc(100vh - 48px)',
    overflowY: 'auto',
    margin: 'auto',
    padding: '22px 22px 14px',
    border: '0',
    borderRadius: '16px',
    boxShadow: '0 0 0 200vmax rgba(0, 0, 0, 0.45)', // dims the page behind
    font: '16px/1.4 "Source Sans Pro", system-ui, sans-serif',
  });
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const heading = create('h2', { margin: '0', fontSize: '19px', lineHeight: '1.3' }, title);
  dialog.append(heading);
  if (message) {
    const text = create('p', { margin: '8px 0 0', whiteSpace: 'pre-line' }, message);
    text.id = 'alert-message';
    dialog.setAttribute('aria-describedby', text.id);
    dialog.append(text);
  }

  const close = (onPress?: () => void) => {
    isAnswered = true;
    dialog.close();
    dialog.remove();
    // First the next alert in the queue, so that one opened by the press comes after it.
    waiting.shift();
    if (waiting[0]) show(waiting[0]);
    ignoreSecondTap();
    onPress?.();
  };

  const row = create('div', {
    display: 'flex',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: '4px',
    margin: '16px -12px 0 0', // the last button's text ends where the message does
  });
  for (const { text, onPress, style } of buttons?.length ? buttons : [{ text: 'OK' }]) {
    const button = create(
      'button',
      {
        minHeight: '44px',
        padding: '0 14px',
        border: '0',
        borderRadius: '8px',
        background: 'transparent',
        color: style === 'destructive' ? colors.destructive : colors.action,
        font: 'inherit',
        fontWeight: style === 'cancel' ? '400' : '600',
        cursor: 'pointer',
      },
      text,
    );
    button.type = 'button';
    button.autofocus = style === 'cancel'; // Enter must not delete by accident
    button.onclick = () => close(onPress);
    row.append(button);
  }
  dialog.append(row);

  // Escape, or the back gesture of a phone's browser.
  dialog.oncancel = (event) => {
    event.preventDefault();
    if (cancelable) close(cancelButton?.onPress);
  };
  // A browser lets nobody hold a dialog for ever: it closes at the second Escape all the same.
  dialog.onclose = () => {
    if (!isAnswered) dialog.showModal();
  };
  dialog.onclick = (event) => {
    if (cancelable && event.target === dialog && !isInside(dialog, event)) {
      close(cancelButton?.onPress);
    }
  };

  document.body.append(dialog);
  dialog.showModal();
  ignoreSecondTap();
}

function create<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: Partial<CSSStyleDeclaration>,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  Object.assign(element.style, style);
  element.textContent = text;
  return element;
}

/** The backdrop counts as the dialog itself, and so does the dialog's own padding. */
function isInside(element: HTMLElement, { clientX, clientY }: MouseEvent): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
}

function getColors() {
  const mode = document.documentElement.dataset.theme;
  const isDark = mode ? mode === 'dark' : matchMedia('(prefers-color-scheme: dark)').matches;
  return isDark
    ? {
        box: { background: '#21242d', color: '#ffffff' },
        action: '#94c6ff',
        destructive: '#ff6b87',
      }
    : {
        box: { background: '#ffffff', color: '#000000' },
        action: '#0057ba',
        destructive: '#e00735',
      };
}
