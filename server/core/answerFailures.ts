/*
 * Registers the app's two fallbacks: a thrown `Failure` keeps its own code, text and status, while
 * other errors and unmatched paths get fixed ones.
 */
import type { DemoService } from './DemoService';
import { errorCodes } from './errorCodes';
import { Failure } from './fail';

/** Every failure leaves as {`errno`, `error`}, also a fault of the service itself. */
export function answerFailures({ app }: DemoService): void {
  app.onError((error, context) => {
    if (error instanceof Failure) {
      return context.json({ errno: error.errno, error: error.error }, error.status);
    }
    // The answer carries only a general text, so the details go to the log.
    console.error(error);
    return context.json(
      { errno: errorCodes.serverFault, error: 'Przepraszamy wystąpił błąd systemu.' },
      500,
    );
  });
  app.notFound((context) =>
    context.json({ errno: errorCodes.notFound, error: 'Nie znaleziono strony.' }, 404),
  );
}
