import { STAFF_DOMAIN } from "@/lib/isStaffEmail";
import { extendCharacterChat } from "./areas/characterChat/seedChats";
import { createChatFolders } from "./areas/chatFolders/chatFolders";
import { createComments } from "./areas/comments/createComments";
import { changeAuthor } from "./areas/content/ownWorks";
import { createEpilogues } from "./areas/endings/epilogues";
import { createCards } from "./areas/game/cards";
import { playTurns } from "./areas/game/seedCards";
import { createImageJobs } from "./areas/imageGeneration/imageJobs";
import { createMissions } from "./areas/missions/missions";
import { seedOwnWorks } from "./areas/myContent/seedOwnWorks";
import { createPushes } from "./areas/pushes/createPushes";
import { rewardReferral } from "./areas/referral/referrals";
import { createSeries } from "./areas/series/createSeries";
import { createAlarmSettings } from "./areas/settings";
import { extendChat } from "./areas/storyChat/seedChats";
import { createOldJob } from "./seed/imageGenerations";
import { newcomer } from "./seed/people";
import { ownSeries } from "./seed/series";
import type { World } from "./world";

/** Initial states for tests and for trying the app. "The user" is the account that the sign-in pages use. */
export const scenarios = {
  default: () => {},
  /** The user has just signed up. */
  newcomer: (world) => world.accounts.setDefault(`user-${newcomer.id}`),
  /** The second step of the welcome mission can be claimed. */
  mission: (world) => {
    const profile = world.profiles.ofAccount("jiu");
    if (profile) world.profiles.save({ ...profile, isNewbie: true });
    Object.assign(world.part(createMissions).of("user-jiu"), { step: 2, status: "COMPLETE" });
    world.verifications.forget("user-jiu");
  },
  /** The user signed up an hour ago and isn't verified. */
  invited: (world) => {
    const account = world.accounts.find("user-jiu");
    if (account) account.createdAt = new Date(Date.now() - 3_600_000).toISOString();
    world.verifications.forget("user-jiu");
    world.verifications.pass("user-haneul", "megatalk");
  },
  /** The user has reached the monthly limit of invitations. */
  inviter: (world) => {
    for (let count = 1; count <= 50; count += 1)
      rewardReferral(world, { inviterId: "user-jiu", invitedId: `user-friend-${count}` });
  },
  /** Access tokens expire after two seconds. */
  shortSessions: (world) => world.operator.set({ accessTokenSeconds: 2 }),
  /** A story chat has about 1,000 messages. */
  longStory: async (world) => {
    const room = world.chats.find("user-jiu", "chat-winter-duke");
    if (room) await extendChat(room, 1000);
  },
  /** A character chat has about 1,000 messages. */
  longCharacterChat: async (world) => {
    const room = world.characterChats.find("user-jiu", "character-chat-cassian");
    if (room) await extendCharacterChat(room, 1000);
  },
  /** The user has works in all states. */
  creator: (world) => {
    seedOwnWorks(world);
    for (const series of ownSeries) world.part(createSeries).addSeeded(series);
    const profile = world.profiles.ofAccount("jiu");
    if (profile) world.profiles.save({ ...profile, isCertifiedCreator: true });
  },
  /** The user has several pages of own works in one series. */
  manyWorks: (world) => {
    const stories = [...world.catalogue.stories.keys()].slice(0, 45);
    for (const id of stories) changeAuthor("jiu", world.catalogue.stories.get(id));
    const shelf = { id: "whole-shelf", author: "jiu", name: "책장 한 칸", isOriginal: true, followers: 45 };
    world.part(createSeries).addSeeded({ ...shelf, stories });
  },
  /** An author has only characters, since all her stories are private. */
  charactersOnly: (world) => {
    for (const story of world.catalogue.stories.values())
      if (story.zorliUid === "nari") story.visibility = "private";
  },
  /** Several pages of story chats, character chats and folders. */
  manyChats: (world) => {
    const userId = "user-jiu";
    const played = new Set(world.chats.of(userId).map(({ story }) => story._id));
    const countLoose = () => world.chats.of(userId).filter(({ folderId }) => folderId === null).length;
    const others = [...world.catalogue.stories.values()].filter(({ _id }) => !played.has(_id));
    for (const story of others.slice(0, 45 - countLoose())) {
      const hoursAgo = 130 + 9 * countLoose();
      world.chats.open({
        userId,
        story,
        messagedAt: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
      });
    }
    const known = world.characterChats.of(userId);
    const talkedTo = new Set(known.map(({ character }) => character));
    const strangers = [...world.catalogue.characters.values()].filter((each) => !talkedTo.has(each));
    for (const [index, character] of strangers.slice(0, 45 - known.length).entries()) {
      const messagedAt = new Date(Date.now() - (500 + 9 * index) * 3_600_000).toISOString();
      world.characterChats.open({ userId, character, messagedAt });
    }
    const folders = world.part(createChatFolders);
    for (let count = folders.of(userId).length + 1; count <= 45; count += 1) {
      folders.add({
        userId,
        name: `${count}번째 보관함`,
        createdAt: new Date(Date.now() - count * 1e9).toISOString(),
      });
    }
  },
  /** A search for "책갈피" finds several pages of series, profiles and tags. */
  manyMatches: (world) => {
    const word = "책갈피";
    const [someone] = world.profiles.all();
    for (const [index, story] of [...world.catalogue.stories.values()].slice(0, 45).entries()) {
      const number = 45 - index;
      const name = `${word} ${number}`;
      const id = `match-${number}`;
      story.tags = [...story.tags, `${word}${number}`];
      world
        .part(createSeries)
        .addSeeded({ id, author: "haneul", name, followers: number, stories: [story._id] });
      if (someone) world.profiles.save({ ...someone, _id: id, zorliUid: id, nickname: name });
    }
  },
  /** The user has neither permitted pushes nor agreed to marketing. */
  noConsent: (world) => {
    world.part(createPushes).firstPermission = "undecided";
    world.part(createAlarmSettings).change("user-jiu", { basic: { marketingPush: null } });
    const profile = world.profiles.ofAccount("jiu");
    if (profile) world.profiles.save({ ...profile, canReceiveMarketingPushReward: true });
  },
  /** The user is blocked from adult verification. */
  barredFromVerification: (world) => {
    const profile = world.profiles.ofAccount("jiu");
    if (profile) world.profiles.save({ ...profile, isAdultVerificationBlocked: true });
  },
  /** Several pages of generated pictures. */
  manyPictures: (world) => {
    const jobs = world.part(createImageJobs);
    for (let index = 1; index <= 45; index += 1) jobs.addSeeded(createOldJob(index, index === 45 ? 3 : 1));
  },
  /** Several pages of ending cards. */
  manyEndingCards: (world) => {
    const epilogues = world.part(createEpilogues);
    const model = epilogues.get("epilogue-duke-1");
    if (!model) return;
    for (let index = 1; index <= 45; index += 1)
      epilogues.add({
        ...model,
        _id: `epilogue-own-${index}`,
        title: `${index}번째 봄`,
        createdAt: new Date(Date.now() - index * 1000).toISOString(),
      });
  },
  /** The user is blocked from writing comments. */
  barred: (world) => {
    const endDate = new Date(Date.now() + 6.2 * 24 * 60 * 60 * 1000).toISOString();
    world.part(createComments).blockedWriters.set("jiu", {
      isBlocked: true,
      reason: "다른 이용자를 향한 욕설",
      endDate,
    });
  },
  /** The user is a staff member. */
  staff: (world) => {
    const account = world.accounts.find("user-jiu");
    if (account) account.email = `jiu${STAFF_DOMAIN}`;
  },
  /** The user has no characters in the game. */
  noHeroes: (world) => {
    const cards = world.part(createCards);
    for (const card of cards.of("user-jiu")) cards.remove(card);
  },
  /** A character in the game died four minutes ago. */
  deadHero: async (world) => {
    const card = world.part(createCards).find("user-jiu", "card-danbi");
    if (card) await playTurns(card, [{}, { intervention: "/gg" }], Date.now() - 3 * 60_000);
  },
  /** A character in the game has an unfinished turn. */
  unfinishedTurn: async (world) => {
    const card = world.part(createCards).find("user-jiu", "card-danbi");
    if (!card) return;
    await playTurns(card, [{ dice: [15] }]);
    card.turns.push({ _id: "turn-unfinished", type: "watch", status: "open", payments: [] });
  },
  /** A character's log in the game has about 1,000 entries. */
  longGame: async (world) => {
    const card = world.part(createCards).find("user-jiu", "card-danbi");
    while (card && card.histories.length < 1000) await playTurns(card, [{ dice: [14, 20] }]);
  },
} satisfies Record<string, (world: World) => void | Promise<void>>;

export type ScenarioName = keyof typeof scenarios;
