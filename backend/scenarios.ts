import { playOn } from "./areas/storyChat/createSeededChats";
import type { World } from "./world";

/** Named beginnings for tests and for trying things out. */
export const scenarios = {
  default: () => {},
  /** The person has signed up but not finished onboarding. */
  newcomer: (world) => {
    const profile = world.profiles.ofAccount("jiu");
    if (profile) world.profiles.save({ ...profile, hasOnboarding: false, isNewbie: true });
  },
  /** Access tokens last two seconds. */
  shortSessions: (world) => world.operator.set({ accessTokenSeconds: 2 }),
  /** The reader has played one story for about a thousand messages. */
  longStory: async (world) => {
    const room = world.chats.find("user-jiu", "chat-winter-duke");
    if (room) await playOn(room, 1000);
  },
} satisfies Record<string, (world: World) => void | Promise<void>>;

export type ScenarioName = keyof typeof scenarios;
