import { html } from 'hono/html';

const RATINGS = [
  ['5', 'Bardzo dobrze'],
  ['4', 'Dobrze'],
  ['3', 'Przeciętnie'],
  ['2', 'Słabo'],
  ['1', 'Bardzo słabo'],
];

/** The form is sent to its own address: the app takes any other for the end of the survey. */
export const questions = html`
  <form method="post">
    <fieldset>
      <legend>Jak oceniasz współpracę z naszymi ekspertami?</legend>
      ${RATINGS.map(
        ([value, label]) =>
          html`<label
            ><input type="radio" name="rating" value="${value}" required /> ${label}</label
          >`,
      )}
    </fieldset>
    <fieldset>
      <legend><label for="comment">Co możemy poprawić?</label></legend>
      <textarea id="comment" name="comment" maxlength="2000"></textarea>
    </fieldset>
    <button>Wyślij ocenę</button>
  </form>
  <p><a href="/polityka-prywatnosci">Polityka prywatności</a></p>
`;

export const thanks = html`<p>Twoja opinia pomaga nam układać lepsze plany.</p>`;
