export type ChatMessage = {
  message: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  /** "respond" is an expert's, any other the user's. */
  type: string;
  /** Shown in place of `message`; never an empty list. */
  extendedMessage?: ChatMessagePart[];
};

export type ChatMessagePart = {
  /** "text" or "link"; others aren't shown. */
  type: string;
  body?: string;
  link?: string;
  style?: string;
};

/** The newest messages come first, on the first page. */
export type ChatPage = {
  messages: ChatMessage[];
  page: number;
  total_pages: number;
  /** The user may write now. */
  can_post: boolean;
};

export const isFromExpert = ({ type }: ChatMessage) => type === 'respond';

/** Colours tell who has written; a screen reader hears it before the text. */
export const spoken = (message: ChatMessage, text: string): string =>
  `${isFromExpert(message) ? 'Ekspert' : 'Ty'}: ${text}`;
