/** The page of one training plan; `from` and `to` are texts to show. */
export type TrainingPlanPage = { training?: { html?: string; from?: string; to?: string } };

export type TrainingPlanHistoryItem = { id: number; start_date: string; end_date: string };
