/*
 * Checks the settings a member sends and turns them into booleans plus a trimmed city or null. The
 * rule across two fields comes last: a city may be shown only if it has a name, so a city of mere
 * spaces is refused, with the message placed at address_city.
 */
import * as v from 'valibot';

/**
 * Accepts true, false, 0 or 1 and yields a boolean, so 1 becomes true. A field left out counts as
 * false, which means hidden.
 */
const shown = v.optional(
  v.pipe(
    v.union([v.boolean(), v.literal(0), v.literal(1)]),
    v.transform((value) => Boolean(value)),
  ),
  false,
);

/** What other members may see of a person, and by what they find them. */
export const memberSettings = v.pipe(
  v.object({
    perm_login: v.literal(true, 'Twój login jest wymagany.'),
    perm_name: shown,
    perm_avatar: shown,
    perm_address_city: shown,
    perm_age: shown,
    perm_gender: shown,
    perm_badges: shown,
    perm_challenges: shown,
    perm_weight: shown,
    perm_favorite_articles: shown,
    address_city: v.nullish(
      v.pipe(
        v.string(),
        v.trim(),
        v.maxLength(100, 'Długość nazwy miasta powinna wynosić maksymalnie 100 znaków.'),
      ),
      null,
    ),
    perm_search_name: shown,
    perm_search_email: shown,
    perm_search_phone: shown,
    perm_search_address_city: shown,
  }),
  v.forward(
    v.check((all) => !all.perm_address_city || Boolean(all.address_city), 'Uzupełnij nazwę miasta'),
    ['address_city'],
  ),
);

export type MemberSettings = v.InferOutput<typeof memberSettings>;
