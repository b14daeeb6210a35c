const colors: Record<string, string | undefined> = {
  waiting: '#ed7117',
  paid: '#03ac13',
  canceled: '#990f02',
};

/** Of a visit or a payment; undefined for a status that the app doesn't know. */
export const statusColor = (status: string): string | undefined => colors[status];
