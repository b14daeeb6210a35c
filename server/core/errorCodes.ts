/** The app answers the first four in its own way; it shows the text of all others. */
export const errorCodes = {
  signInExpired: 6401,
  wrongSignIn: 1002,
  accountExists: 1005,
  noSuchAccount: 1006,
  unreadableRequest: 400,
  /** The request is fine and still can't be done; the text says why. */
  refused: 403,
  notFound: 404,
  invalidFields: 422,
  serverFault: 500,
} as const;
