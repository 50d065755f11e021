import { createRandom } from "../../covers/random";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { isListed, maySeeAdult } from "../content/present";

type Viewer = Account | undefined;
type Order = (a: StoredStory, b: StoredStory) => number;

const ORDERS: Record<string, Order> = {
  popular: (a, b) => b.totalMessageCount - a.totalMessageCount,
  newest: (a, b) => b.createdAt.localeCompare(a.createdAt),
  liked: (a, b) => b.likeCount - a.likeCount,
  commented: (a, b) => b.commentCount - a.commentCount,
};

/** A ranking of its own for each period, the same all day. */
const rankBy = (period: string): Order => {
  const weight = ({ _id, totalMessageCount }: StoredStory) =>
    totalMessageCount ** 0.5 * createRandom(`${_id} ${period}`).between(0.5, 1.6);
  return (a, b) => weight(b) - weight(a);
};

type Wish = {
  genre?: string;
  target?: string;
  tag?: string;
  order?: string;
  period?: string;
  author?: string;
  /** "true": adult works only. */
  isAdult?: string;
  isOriginal?: string;
};

/** The stories that this viewer may find, chosen and ordered as a list's address says. */
export function findStories(world: World, viewer: Viewer, wish: Wish): StoredStory[] {
  const wantsAdult = wish.isAdult === "true";
  if (wantsAdult && !maySeeAdult(world, viewer)) return [];
  return [...world.catalogue.stories.values()]
    .filter(
      (story) =>
        isListed(world, viewer, story) &&
        story.isAdult === wantsAdult &&
        (!wish.genre || story.categories.some(({ name }) => name === wish.genre)) &&
        (!wish.target || wish.target === "all" || ["전체", wish.target].includes(story.target.name)) &&
        (!wish.tag || story.tags.includes(wish.tag)) &&
        (wish.isOriginal !== "true" || story.original.isOriginal),
    )
    .sort(wish.period ? rankBy(wish.period) : (ORDERS[wish.order ?? ""] ?? (ORDERS.popular as Order)));
}

/** Those that share tags with a person's taste: first what they haven't played, each time the closest first. */
export function findMatches(world: World, viewer: Viewer, tagNames: string[]) {
  const played = new Set(viewer && world.chats.of(viewer.id).map(({ story }) => story._id));
  return findStories(world, viewer, {})
    .map((story) => ({ story, matchedTagNames: story.tags.filter((tag) => tagNames.includes(tag)) }))
    .filter(({ matchedTagNames }) => matchedTagNames.length > 0)
    .sort(
      (a, b) =>
        Number(played.has(a.story._id)) - Number(played.has(b.story._id)) ||
        b.matchedTagNames.length - a.matchedTagNames.length,
    );
}
