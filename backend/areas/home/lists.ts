import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { mayFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import { getOrder } from "./getOrder";

type Viewer = Account | undefined;
/** What guests say for whom they want stories. */
const AUDIENCES: Record<string, string> = { female: "여성향", male: "남성향" };

type Wish = {
  genre?: string;
  target?: string;
  tag?: string;
  order?: string;
  period?: string;
  author?: string;
  /** "true": adult works only; "false": none of them. */
  isAdult?: string;
  isOriginal?: string;
};

/** The stories that this viewer may find, chosen and ordered as a list's address says. */
export function findStories(world: World, viewer: Viewer, wish: Wish): StoredStory[] {
  const profile = viewer && world.profiles.ofAccount(viewer.zorliUid);
  const audience = wish.target ?? profile?.target ?? "";
  const target = AUDIENCES[audience] ?? audience;
  const wantsAdult = wish.isAdult === "true";
  return [...world.catalogue.stories.values()]
    .filter(
      (story) =>
        mayFind(world, viewer, story, wantsAdult) &&
        (wish.isAdult === undefined || story.isAdult === wantsAdult) &&
        (!wish.genre || story.categories.some(({ name }) => name === wish.genre)) &&
        (!target || target === "all" || ["전체", target].includes(story.target.name)) &&
        (!wish.tag || story.tags.includes(wish.tag)) &&
        (wish.isOriginal !== "true" || story.original.isOriginal),
    )
    .sort(getOrder(world, wish));
}

/** Those that share tags with a person's taste: first what they haven't played, each time the closest first. */
export function findMatches(world: World, viewer: Viewer, tagNames: string[], wish: Wish = {}) {
  const played = new Set(viewer && world.chats.of(viewer.id).map(({ story }) => story._id));
  return findStories(world, viewer, wish)
    .map((story) => ({ story, matchedTagNames: story.tags.filter((tag) => tagNames.includes(tag)) }))
    .filter(({ matchedTagNames }) => matchedTagNames.length > 0)
    .sort(
      (a, b) =>
        Number(played.has(a.story._id)) - Number(played.has(b.story._id)) ||
        b.matchedTagNames.length - a.matchedTagNames.length,
    );
}
