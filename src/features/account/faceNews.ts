import { createNews } from '@/core/loading/createNews';

/** The user has changed how others see them: name, login or photo, or what the community shows of these. */
export const faceNews = createNews<void>();
