/*
 * Finds members and posts by words, and members by a list of phone numbers. Texts are compared in
 * a plain form without case and accents, and a member's search settings decide which of their
 * details take part. Matches become answers through a CommunityView made for the caller.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import { plainPhone } from '../../core/Accounts';
import type { DemoService } from '../../core/DemoService';
import type { Community } from './Community';
import { CommunityView } from './CommunityView';
import type { MemberSettings } from './MemberSettings';

/**
 * Holds for people and posts separately. There is no ranking, so the first ones in the given order
 * stay.
 */
const MOST_RESULTS = 30;

/**
 * The id is the caller's own and comes back as reference, so that matches can be told apart.
 */
const Phones = v.object({
  phones: v.array(v.object({ id: v.union([v.string(), v.number()]), number: v.string() })),
});

/** Members are found by what they allow, and by their login, which everybody sees. */
export function registerSearch({ api }: DemoService, community: Community): void {
  api.post('/social/search', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    // "Łódź rower" becomes "lodz" and "rower"; both must occur, in any order and also inside
    // longer words.
    const words = plain(q).split(/\s+/).filter(Boolean);
    const holdsWords = (text: string) => words.every((word) => plain(text).includes(word));
    const view = new CommunityView(community, call);
    // Needed because every() is true for an empty list: without it a blank search would find
    // everything.
    if (words.length === 0) return { result: { people: [], posts: [] } };

    // The words may be spread over login, name and city, since these are joined into one text; a
    // detail not allowed is left out of it. Email and phone aren't searched by parts: they must
    // match the whole query.
    const isFound = ({ user }: Account) => {
      const allows = user.social as MemberSettings;
      const { name, surname, phone } = user.personal;
      const asked = q.trim();
      return (
        holdsWords(
          [
            user.user_display,
            allows.perm_search_name && `${name} ${surname}`,
            allows.perm_search_address_city && allows.address_city,
          ]
            .filter(Boolean)
            .join(' '),
        ) ||
        (allows.perm_search_email && plain(user.email) === plain(asked)) ||
        (allows.perm_search_phone && isSamePhone(phone, asked))
      );
    };
    const posts = community.published().filter(({ post }) => holdsWords(post.text));
    return {
      result: {
        people: community
          .members()
          .filter(isFound)
          .slice(0, MOST_RESULTS)
          .map((account) => view.profileRow(account)),
        posts: posts.slice(0, MOST_RESULTS).map((published) => view.post(published)),
      },
    };
  });

  api.post('/social/search/phones', async (call) => {
    const { phones } = await call.read(Phones);
    const view = new CommunityView(community, call);
    // Worked out once for all numbers. Callers don't find themselves, nor anybody who has switched
    // this search off.
    const findable = community
      .members()
      .filter(
        (account) =>
          account !== call.account && (account.user.social as MemberSettings).perm_search_phone,
      );
    return {
      result: phones.flatMap(({ id, number }) => {
        // The first match wins. A number without one gives an empty list, which flatMap drops, so
        // the answer can be shorter than the question.
        const member = findable.find(({ user }) => isSamePhone(user.personal.phone, number));
        if (!member) return [];
        const profile = view.profileRow(member);
        return [{ reference: id, my_buddy: profile.my_buddy, profile }];
      }),
    };
  });
}

function isSamePhone(phone: string, asked: string): boolean {
  // The pattern asks for at least nine characters, all digits or the usual signs between them:
  // "+48 500 100 001" goes on to be compared, while "500 100" or a word never matches a phone.
  return /^[\d\s()+-]{9,}$/.test(asked) && plainPhone(phone) === plainPhone(asked);
}

/** Searching minds neither letter case nor Polish letters. */
const plain = (text: string) =>
  text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replace(/ł/g, 'l');
