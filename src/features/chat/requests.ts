import { get, post } from '@/core/api/requests';
import type { ChatMessage, ChatPage } from './records';

export const getChatAPI = (page: number) => get<ChatPage>(`/plan/chat/${page}`);

export const sendMessageAPI = (message: string) =>
  post<{ message: ChatMessage }>('/plan/chat/', { message });
