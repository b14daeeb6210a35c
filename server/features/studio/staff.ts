/** What can be booked, under the keys by which terms name it. */
export const abilities = {
  personal_training: { title: 'Trening personalny', job: 'Trener personalny' },
  physiotherapy: { title: 'Fizjoterapia', job: 'Fizjoterapeuta' },
  sports_massage: { title: 'Masaż sportowy', job: 'Fizjoterapeuta' },
  consultation_training: { title: 'Konsultacja treningowa', job: 'Trener personalny' },
  consultation_diet: { title: 'Konsultacja dietetyczna', job: 'Dietetyk' },
  group_yoga: { title: 'Joga', job: 'Instruktor' },
  group_pilates: { title: 'Pilates', job: 'Instruktor' },
  group_healthy_back: { title: 'Zdrowy kręgosłup', job: 'Instruktor' },
  group_functional: { title: 'Trening funkcjonalny', job: 'Instruktor' },
};

export type Ability = keyof typeof abilities;

const abilitiesOf = (kind: string) => Object.keys(abilities).filter((key) => key.startsWith(kind));

/** The goals of a visit, and what there is for each. */
export const abilitiesTree = {
  personal: {
    title: 'Spotkanie indywidualne',
    free_label: null,
    abilities_list: ['personal_training', 'physiotherapy', 'sports_massage'],
    abilities_list_title: 'Wybierz rodzaj spotkania',
    show_abilities_list: true,
  },
  consultation: {
    title: 'Konsultacja z ekspertem',
    free_label: 'Darmowa!',
    abilities_list: abilitiesOf('consultation'),
    abilities_list_title: 'Wybierz rodzaj konsultacji',
    show_abilities_list: true,
  },
  groups: {
    title: 'Zajęcia grupowe',
    free_label: null,
    abilities_list: abilitiesOf('group'),
    abilities_list_title: 'Wybierz zajęcia',
    show_abilities_list: false,
  },
};

export interface StaffMember {
  /** One digit: it is part of the ids of terms. */
  id: number;
  name: string;
  title: string;
  abilities: Ability[];
  /** From and to which hour the person sees clients, from Sunday on. */
  hours: ([from: number, to: number] | null)[];
}

export const staff: StaffMember[] = [
  {
    id: 1,
    name: 'Kinga Brzoza',
    title: 'Kierowniczka studia, trenerka personalna',
    abilities: ['personal_training', 'consultation_training'],
    hours: [null, [8, 13], null, [8, 13], null, [8, 13], null],
  },
  {
    id: 2,
    name: 'Tomasz Wrona',
    title: 'Trener personalny',
    abilities: ['personal_training', 'consultation_training'],
    hours: [null, [13, 20], [13, 20], [13, 20], [13, 20], [13, 20], [9, 13]],
  },
  {
    id: 3,
    name: 'Magdalena Lis',
    title: 'Fizjoterapeutka',
    abilities: ['physiotherapy', 'sports_massage'],
    hours: [null, null, [9, 17], null, [9, 17], null, [9, 12]],
  },
  {
    id: 4,
    name: 'Jakub Sikora',
    title: 'Dietetyk',
    abilities: ['consultation_diet'],
    hours: [null, [10, 16], null, [12, 18], [10, 16], null, null],
  },
  {
    id: 5,
    name: 'Ewa Kalina',
    title: 'Instruktorka jogi i pilatesu',
    abilities: [],
    hours: [null, null, null, null, null, null, null],
  },
];

export const findStaff = (id: number): StaffMember => staff.find((member) => member.id === id)!;

/** By the site's public address: the app asks where it is built to. */
export const avatarOf = (id: number): string => `https://tervanta.example/media/studio/${id}.webp`;
