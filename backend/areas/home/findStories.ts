/*
 * Finds stories for the home's lists. findStories applies the query's filters and the viewer's
 * target group to the catalogue; findMatches and findPartyStories start from its result, so they
 * keep its access rules and add their own condition and order. The account's profile, chats and
 * the open parties supply what the query doesn't say.
 */
import { createRandom } from "../../covers/random";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import { sortWorks } from "../series/sortWorks";
import { getOrder } from "./orders";

type Viewer = Account | undefined;
/** Target groups of guests. */
const AUDIENCES: Record<string, string> = { female: "여성향", male: "남성향" };

type Filters = {
  genre?: string;
  target?: string;
  tag?: string;
  order?: string;
  period?: string;
  author?: string;
  /** "true": only adult works; "false": no adult works. */
  isAdult?: string;
  isOriginal?: string;
};

/** Finds stories by the query of a list's URL. */
export function findStories(world: World, viewer: Viewer, filters: Filters): StoredStory[] {
  const profile = viewer && world.profiles.ofAccount(viewer.zorliUid);
  // The query's target wins over the profile's, and a guest without either sees stories for any
  // group.
  const audience = filters.target ?? profile?.target ?? "";
  // "male" becomes 남성향, which keeps stories for 남성향 and 전체 and drops those for 여성향. Values without
  // an entry, such as "all", pass unchanged.
  const target = AUDIENCES[audience] ?? audience;
  const wantsAdult = filters.isAdult === "true";
  // canFind decides access first; the adult filter then only narrows the result. The new array
  // keeps the sort away from the catalogue.
  return [...world.catalogue.stories.values()]
    .filter(
      (story) =>
        canFind(world, viewer, story, wantsAdult) &&
        (filters.isAdult === undefined || story.isAdult === wantsAdult) &&
        (!filters.genre || story.categories.some(({ name }) => name === filters.genre)) &&
        (!target || target === "all" || ["전체", target].includes(story.target.name)) &&
        (!filters.tag || story.tags.includes(filters.tag)) &&
        (filters.isOriginal !== "true" || story.original.isOriginal),
    )
    .sort(getOrder(world, filters));
}

/** Finds stories with the given tags. Unplayed stories come first, then the best matches. */
export function findMatches(world: World, viewer: Viewer, tagNames: string[], filters: Filters = {}) {
  // For a guest the set is built from undefined and stays empty, so only the number of matches
  // counts. For others, an unplayed story with one match comes before a played one with three.
  const played = new Set(viewer && world.chats.of(viewer.id).map(({ story }) => story._id));
  return findStories(world, viewer, filters)
    .map((story) => ({ story, matchedTagNames: story.tags.filter((tag) => tagNames.includes(tag)) }))
    .filter(({ matchedTagNames }) => matchedTagNames.length > 0)
    .sort(
      (a, b) =>
        Number(played.has(a.story._id)) - Number(played.has(b.story._id)) ||
        b.matchedTagNames.length - a.matchedTagNames.length,
    );
}

/** Estimates the number of messages in parties. */
const countPartyMessages = ({ _id, totalMessageCount }: StoredStory) =>
  Math.round(totalMessageCount * createRandom(`${_id} parties`).between(0, 0.2));

/**
 * The estimate is at most a fifth of all messages, so a story without a party needs more than
 * 50,000 in total to be included.
 */
const MIN_PARTY_MESSAGES = 10_000;

/** Finds stories that are played in parties. */
export function findPartyStories(
  world: World,
  viewer: Account | undefined,
  { target, sort }: { target?: string; sort?: string },
): StoredStory[] {
  const played = new Set(world.parties.all().map(({ story }) => story._id));
  // A story with a party is kept however low its estimate is. Adult stories are left out for each
  // viewer, whatever their settings.
  const found = findStories(world, viewer, { target, isAdult: "false" })
    .filter((story) => played.has(story._id) || countPartyMessages(story) > MIN_PARTY_MESSAGES)
    .sort((a, b) => countPartyMessages(b) - countPartyMessages(a));
  return sortWorks(found, sort);
}
