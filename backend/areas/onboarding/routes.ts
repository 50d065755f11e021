import type { Area } from "../../core/Area";
import { badRequest } from "../../core/HttpError";
import { type GenreName, genres } from "../../seed/stories/genres";
import { isListed, presentStory } from "../content/present";
import { getGenre } from "../content/workParts";

const AVATARS = [
  "astronaut",
  "cat",
  "chef",
  "crown",
  "detective",
  "garden",
  "imp",
  "knight",
  "radio",
  "reader",
  "scholar",
  "wizard",
];
const LOOKS = ["새벽의", "비 오는 날의", "창가의", "잠 못 드는", "골목 끝", "첫눈 같은", "소문난", "조용한"];
const SHOWCASE = 6;

const pick = <Item>(items: Item[]): Item => items[Math.floor(Math.random() * items.length)] as Item;

export const onboardingRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.open.get("/genres", () => ({
    genres: (Object.keys(genres) as GenreName[]).map((name) => getGenre(name)),
  }));

  tavio.get("/profiles/profile-image", () => ({ image: `/cdn/avatars/${pick(AVATARS)}.webp` }));

  tavio.post("/profiles/v2/random-nickname", ({ body }) => {
    const name = String(body?.name ?? "").trim();
    if (!name) throw badRequest("A name is needed");
    return { nickname: `${pick(LOOKS)}${name}`.replace(/\s/g, "").slice(0, 12) };
  });

  /** What newcomers begin with: much played, for everybody. */
  tavio.get("/stories/recommendations/newbie", ({ user }) => ({
    stories: [...world.catalogue.stories.values()]
      .filter((story) => !story.isAdult && isListed(world, user, story))
      .sort((a, b) => b.totalMessageCount - a.totalMessageCount)
      .slice(0, SHOWCASE)
      .map((story) => presentStory(world, story, user)),
  }));
};
