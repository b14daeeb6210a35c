/** What each level of physical activity means, from "0" to "4". */
export const activityDescriptions = [
  'siedzący tryb życia (praca biurowa, stojąca, nauka), \nbrak dodatkowej aktywności fizycznej',
  'siedzący tryb życia (praca biurowa, stojąca, nauka) z niewielką aktywnością w postaci np. codziennych spacerów, spokojnej jazdy na rowerze, pływania',
  'praca biurowa, stojąca, nauka, z dodatkową aktywnością fizyczną minimum 3 razy w tygodniu przez co najmniej 60 minut, praca fizyczna bez dodatkowej aktywności fizycznej',
  'praca biurowa, stojąca, nauka, z dodatkową aktywnością fizyczną minimum 3–4 razy w tygodniu przez co najmniej 90 minut',
  'praca biurowa, stojąca, nauka, z dodatkową aktywnością fizyczną minimum 4–5 razy w tygodniu przez co najmniej 120 minut',
] as const;
