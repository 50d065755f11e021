/*
 * Takes a new user from an account without a profile to a finished one and then recommends
 * stories. The onboarding request checks the genres, creates the profile, remembers the favourite
 * genres and grants the welcome reward, in that order, so a refused form earns nothing. The
 * favourites are shared with the recommendations, which put matching stories first. The remaining
 * routes supply the form with genres, pictures and nicknames.
 */
import type { OnboardingSubmission } from "@/features/onboarding/records";
import type { UserProfile } from "@/features/userProfile/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, refuse } from "../../core/HttpError";
import { newcomer } from "../../seed/people";
import { type GenreName, genres } from "../../seed/stories/genres";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createChatProfiles } from "../chatProfiles/createChatProfiles";
import { presentStory } from "../content/present";
import { getGenre } from "../content/workParts";
import { findStories } from "../home/findStories";
import { changeProfile } from "../profiles/changeProfile";
import { createAlarmSettings } from "../settings";
import { getReward } from "../wallet/getReward";

/** Favourite genres by user. */
const createFavouriteGenres = () => new Map<string, string[]>();

const pickOne = <Item>(items: readonly Item[]): Item =>
  items[Math.floor(Math.random() * items.length)] as Item;

const ADJECTIVES = ["새벽의", "비오는날", "창가의", "잠못드는", "골목끝", "첫눈같은", "소문난", "조용한"];
const LENGTH = 12;

/**
 * Whitespace goes before the cut, so it doesn't use up any of the 12 characters. A four-character
 * adjective with a ten-character name makes 14, and the name loses its last two.
 */
const createNickname = (name: string) => `${pickOne(ADJECTIVES)}${name}`.replace(/\s/g, "").slice(0, LENGTH);

/**
 * The base for users who have no profile yet. The empty nickname is replaced as soon as the form
 * is applied.
 */
const createEmptyProfile = ({ id, zorliUid }: Account): UserProfile => ({
  _id: `profile-${zorliUid}`,
  userId: id,
  zorliUid,
  nickname: "",
  service: "tavio",
  canReceiveMarketingPushReward: true,
  agreements: [{ type: "OPERATION_POLICY", isAgreed: true }],
});

/** Validates the onboarding form and creates the user's profile and first persona. */
function startProfile(world: World, user: Account, form: Partial<OnboardingSubmission>) {
  // A profile may exist without a finished onboarding; it is then completed rather than replaced.
  const known = world.profiles.ofAccount(user.zorliUid);
  if (known?.hasOnboarding) throw refuse("이미 온보딩이 완료되었습니다");
  const name = String(form.chatNickname ?? "").trim();
  // Comes before the persona, the settings and the save, so a form that is refused here leaves
  // none of them behind. An empty nickname counts as missing and is generated from the chat
  // nickname.
  const profile = changeProfile(known ?? createEmptyProfile(user), {
    birth: form.birth,
    gender: form.gender,
    target: form.target,
    nickname: form.profileNickname || createNickname(name),
    profileImageUrl: form.profileImageUrl,
  });
  const personas = world.part(createChatProfiles);
  // A user who already has a persona keeps it and gets no second one.
  if (personas.of(user.id).length === 0) personas.add(user.id, { name });
  world.part(createAlarmSettings).change(user.id, { basic: { marketingPush: null } });
  // Setting `hasOnboarding` is what makes the next submission fail at the check above.
  world.profiles.save({ ...profile, hasOnboarding: true, isNewbie: true });
}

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
/**
 * The record type requires a picture for each genre name, so a new genre doesn't compile without
 * one. The file name can differ from the key, as with `sciFi`.
 */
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

/**
 * Built once when the module loads and used both for the answer and for checking the submitted
 * ids.
 */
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
    // Anything but an array counts as no choice and leads to the message below.
    const genreIds: unknown[] = Array.isArray(body.genreIds) ? body.genreIds : [];
    // Filtering the known genres drops unknown ids and counts repeated ones once. One valid id is
    // enough, even next to invalid ones.
    const chosen = genreList.filter(({ _id }) => genreIds.includes(_id));
    if (chosen.length === 0)
      throw new HttpError(400, "No genre", { userMessage: "관심 장르를 하나 이상 골라 주세요" });
    // Has to be read before `startProfile`, which saves a profile and would make this false for
    // everyone. Nothing is awaited between this check and the save, so two simultaneous requests
    // can't both pass as new.
    const isNew = !world.profiles.ofAccount(user.zorliUid);
    startProfile(world, user, body);
    // Names are stored rather than ids, because the recommendations compare them with the names of
    // a story's categories.
    favourites.set(
      user.id,
      chosen.map(({ name }) => name),
    );
    // Users who repeat the onboarding get no second reward.
    const pebbitQuantity = isNew ? getReward(world, "welcomePebbit") : 0;
    // 30 days of 86,400,000 ms each. The date is returned even when nothing was granted.
    const expiredAt = new Date(Date.now() + WELCOME_DAYS * 86_400_000).toISOString();
    if (pebbitQuantity > 0) world.wallets.grant(user.id, pebbitQuantity, "웰컴 페빗", expiredAt);
    return { pebbitQuantity, cash: { expiredAt } };
  });

  /** Popular stories for new users, favourite genres first. */
  tavio.get("/stories/recommendations/newbie", ({ user }) => {
    // Without favourites no story fits, and the order depends on the message counts alone.
    const liked = favourites.get(user.id) ?? [];
    // Gives 1 or 0, however many genres match. A fitting story with 10 messages comes before
    // another with 1000, since 0 - 1 is negative; only between equals does the message count
    // decide.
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

/** Adds an account without a profile. */
export function addNewcomer(world: World) {
  const { id, ...details } = newcomer;
  world.accounts.add({
    ...details,
    id: `user-${id}`,
    zorliUid: id,
    email: `${id}@reader.example`,
    createdAt: new Date().toISOString(),
    userVersion: "2",
  });
}
