import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

const load = async () => ({
  ...(await import("@/features/characterChat/api/postCharacterChat")),
  ...(await import("@/features/chatFolders/api/postChatFolder")),
  ...(await import("@/features/chatProfiles/api/postChatProfile")),
  ...(await import("@/features/series/api/postStorySeries")),
  ...(await import("@/features/shortcuts/api/createShortcutCommand")),
  ...(await import("@/features/storyRooms/api/postChat")),
  ...(await import("@/features/storyRooms/api/postChatByBranch")),
  ...(await import("@/services/http/ApiInstance")),
});
let backend: TestBackend;
let app: Awaited<ReturnType<typeof load>>;

beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
  app = await load();
  jest.spyOn(console, "error").mockImplementation(() => {});
}, 120_000);
afterAll(() => backend.stop());

const STORY_ROOM = "/v3/chats/chat-winter-duke";
const PROFILES = "/profiles/profile-jiu/chat-profiles";
type Case = {
  what: string;
  service?: "Tavio" | "TavioGen";
  /** Where it is made. */
  path: string;
  /** Where all of them are, if not there. */
  list?: string;
  create: () => Promise<unknown>;
  /** The reader finds it and goes in. */
  enter?: () => void;
};
const cases: Case[] = [
  {
    what: "chat profile",
    service: "Tavio",
    path: PROFILES,
    create: () => app.postChatProfile({ profileId: "profile-jiu", name: "보리" }),
  },
  { what: "chat folder", path: "/chat-folders", create: () => app.postChatFolder({ name: "여행" }) },
  {
    what: "series",
    service: "Tavio",
    path: "/story-series",
    list: "/story-series/user/user-jiu",
    create: () => app.postStorySeries({ name: "겨울 이야기", description: "" }),
  },
  {
    what: "shortcut",
    path: "/shortcut-commands",
    list: "/shortcut-commands/me",
    create: () => app.createShortcutCommand({ name: "산책", description: "걷기", prompt: "밖으로 나간다" }),
  },
  {
    what: "story's room",
    path: "/v3/chats",
    create: () => app.postChat({ storyId: "snow-train", isAutoRecommendUserNextMessage: true }),
    enter: () => app.forgetNewChat(),
  },
  {
    what: "character's room",
    path: "/character-chats",
    create: () => app.postCharacterChat({ characterId: "noa", title: "노아" }),
    enter: () => app.forgetNewCharacterChat(),
  },
  {
    what: "branch",
    path: `${STORY_ROOM}/branch`,
    list: "/v3/chats",
    async create() {
      const { messages } = await app.ApiInstance.TavioGen.get<{ messages: { _id: string }[] }>(
        `${STORY_ROOM}/messages?limit=1`,
      );
      const messageId = messages[0]?._id ?? "";
      return app.postChatByBranch({ chatId: "chat-winter-duke", messageId, title: "다른 길" });
    },
  },
];

test.each(cases)(
  "a $what whose answer was lost is made once, and another one when it is wanted",
  async ({ service = "TavioGen", path, list = path, create, enter }) => {
    const count = async () => {
      const page = await app.ApiInstance[service].get<object>(`${list}?limit=100`);
      return Object.values(page).find(Array.isArray)?.length ?? 0;
    };
    const lose = async () => {
      await backend.operate({ faults: [{ path, method: "POST", drop: "after", status: 502 }] });
      await expect(create()).rejects.toThrow();
      await backend.operate({ faults: [] });
    };
    const before = await count();
    await lose();
    expect(await count()).toBe(before + 1);
    await create();
    expect(await count()).toBe(before + 1);
    await create();
    expect(await count()).toBe(before + 2);
    if (!enter) return;
    await lose();
    enter();
    await create();
    expect(await count()).toBe(before + 4);
  },
);
