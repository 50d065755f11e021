import type { Area } from "../../core/createService";
import { badRequest, HttpError } from "../../core/HttpError";
import { type GenreName, genres } from "../../seed/stories/genres";
import { presentStory } from "../content/present";
import { getGenre } from "../content/workParts";
import { findStories } from "../home/lists";
import { getReward } from "../wallet/getReward";
import { createFavouriteGenres } from "./createFavouriteGenres";
import { createNickname } from "./createNickname";
import { pickOne } from "./pickOne";
import { startProfile } from "./startProfile";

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
const PICTURES: Record<GenreName, string> = {
  romanceFantasy: "romance-fantasy",
  romance: "romance",
  fantasy: "fantasy",
  modernFantasy: "modern-fantasy",
  martial: "martial",
  mystery: "mystery",
  healing: "healing",
  sciFi: "science-fiction",
  school: "school",
  history: "history",
};
const RECOMMENDATION_COUNT = 6;
const WELCOME_DAYS = 30;

const genreList = (Object.keys(genres) as GenreName[]).map((name) => ({
  ...getGenre(name),
  imageUrl: `/cdn/genres/${PICTURES[name]}.webp`,
}));

export const onboardingRoutes: Area = ({ world, services: { tavio } }) => {
  const favourites = world.part(createFavouriteGenres);

  tavio.open.get("/genres", () => ({ genres: genreList }));

  tavio.get("/profiles/profile-image", () => ({ image: `/cdn/avatars/${pickOne(AVATARS)}.webp` }));

  tavio.post("/profiles/v2/random-nickname", ({ body }) => {
    const name = String(body.name ?? "").trim();
    if (!name) throw badRequest("A name is needed");
    return { nickname: createNickname(name) };
  });

  tavio.post("/profiles/onboarding", ({ user, body }) => {
    const genreIds: unknown[] = Array.isArray(body.genreIds) ? body.genreIds : [];
    const chosen = genreList.filter(({ _id }) => genreIds.includes(_id));
    if (chosen.length === 0)
      throw new HttpError(400, "No genre", { userMessage: "관심 장르를 하나 이상 골라 주세요" });
    const isNew = !world.profiles.ofAccount(user.zorliUid);
    startProfile(world, user, body);
    favourites.set(
      user.id,
      chosen.map(({ name }) => name),
    );
    // Users who repeat the onboarding get no second reward.
    const pebbitQuantity = isNew ? getReward(world, "welcomePebbit") : 0;
    const expiredAt = new Date(Date.now() + WELCOME_DAYS * 86_400_000).toISOString();
    if (pebbitQuantity > 0) world.wallets.grant(user.id, pebbitQuantity, "웰컴 페빗", expiredAt);
    return { pebbitQuantity, cash: { expiredAt } };
  });

  /** Popular stories for new users, favourite genres first. */
  tavio.get("/stories/recommendations/newbie", ({ user }) => {
    const liked = favourites.get(user.id) ?? [];
    const fits = ({ categories }: { categories: { name: string }[] }) =>
      Number(categories.some(({ name }) => liked.includes(name)));
    return {
      stories: findStories(world, user, { isAdult: "false" })
        .sort((a, b) => fits(b) - fits(a) || b.totalMessageCount - a.totalMessageCount)
        .slice(0, RECOMMENDATION_COUNT)
        .map((story) => ({ introduce: story.simpleDescription, ...presentStory(world, story, user) })),
    };
  });
};
