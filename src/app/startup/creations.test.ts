import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

const load = async () => ({
  ...(await import("@/features/characterChat/api/deleteCharacterChats")),
  ...(await import("@/features/characterChat/api/postCharacterChat")),
  ...(await import("@/features/chatFolders/api/deleteChatFolders")),
  ...(await import("@/features/chatFolders/api/postChatFolder")),
  ...(await import("@/features/chatProfiles/api/deleteChatProfile")),
  ...(await import("@/features/chatProfiles/api/patchChatProfile")),
  ...(await import("@/features/chatProfiles/api/postChatProfile")),
  ...(await import("@/features/series/api/deleteStorySeries")),
  ...(await import("@/features/series/api/postStorySeries")),
  ...(await import("@/features/shortcuts/api/createShortcutCommand")),
  ...(await import("@/features/shortcuts/api/deleteShortcutCommand")),
  ...(await import("@/features/storyRooms/api/deleteChat")),
  ...(await import("@/features/storyRooms/api/deleteChats")),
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
const profileId = "profile-jiu";
type Case = {
  what: string;
  service?: "Tavio" | "TavioGen";
  /** Where it is made. */
  path: string;
  /** Where all of them are, if not there. */
  list?: string;
  create: () => Promise<unknown>;
  /** What the reader may do with it once they have found it. */
  uses: ((id: string) => unknown)[];
};
const cases: Case[] = [
  {
    what: "chat profile",
    service: "Tavio",
    path: `/profiles/${profileId}/chat-profiles`,
    create: () => app.postChatProfile({ profileId, name: "보리" }),
    uses: [
      (chatProfileId) => app.patchChatProfile({ profileId, chatProfileId, name: "콩" }),
      (chatProfileId) => app.deleteChatProfile({ profileId, chatProfileId }),
    ],
  },
  {
    what: "chat folder",
    path: "/chat-folders",
    create: () => app.postChatFolder({ name: "여행" }),
    uses: [(id) => app.deleteChatFolders({ folderIds: [id] })],
  },
  {
    what: "series",
    service: "Tavio",
    path: "/story-series",
    list: "/story-series/user/user-jiu",
    create: () => app.postStorySeries({ name: "겨울 이야기", description: "" }),
    uses: [(seriesId) => app.deleteStorySeries({ seriesId })],
  },
  {
    what: "shortcut",
    path: "/shortcut-commands",
    list: "/shortcut-commands/me",
    create: () => app.createShortcutCommand({ name: "산책", description: "걷기", prompt: "밖으로 나간다" }),
    uses: [(id) => app.deleteShortcutCommand({ id })],
  },
  {
    what: "story's room",
    path: "/v3/chats",
    create: () => app.postChat({ storyId: "snow-train", isAutoRecommendUserNextMessage: true }),
    uses: [(id) => app.forgetNewChats(id), (id) => app.deleteChats([id])],
  },
  {
    what: "character's room",
    path: "/character-chats",
    create: () => app.postCharacterChat({ characterId: "noa", title: "노아" }),
    uses: [(id) => app.forgetNewCharacterChats(id), (id) => app.deleteCharacterChats([id])],
  },
  {
    what: "branch",
    path: `${STORY_ROOM}/branch`,
    list: "/v3/chats",
    async create() {
      // Coming back to where it begins doesn't show it.
      app.forgetNewChats("chat-winter-duke");
      const { messages } = await app.ApiInstance.TavioGen.get<{ messages: { _id: string }[] }>(
        `${STORY_ROOM}/messages?limit=1`,
      );
      const messageId = messages[0]?._id ?? "";
      return app.postChatByBranch({ chatId: "chat-winter-duke", messageId, title: "다른 길" });
    },
    uses: [(id) => app.forgetNewChats(id), (id) => app.deleteChat(id)],
  },
];

test.each(cases)(
  "a $what whose answer was lost is made once, and another one when it is wanted",
  async ({ service = "TavioGen", path, list = path, create, uses }) => {
    const getIds = async () => {
      const page = await app.ApiInstance[service].get<object>(`${list}?limit=100`);
      const made: { _id: string }[] = Object.values(page).find(Array.isArray) ?? [];
      return made.map(({ _id }) => _id);
    };
    /** Gives the id of what was made all the same. */
    const lose = async () => {
      const before = await getIds();
      await backend.operate({ faults: [{ path, method: "POST", drop: "after", status: 502 }] });
      await expect(create()).rejects.toThrow();
      await backend.operate({ faults: [] });
      const made = (await getIds()).filter((id) => !before.includes(id));
      expect(made).toHaveLength(1);
      return made[0] ?? "";
    };
    await lose();
    const { length } = await getIds();
    await create();
    expect(await getIds()).toHaveLength(length);
    await create();
    expect(await getIds()).toHaveLength(length + 1);
    for (const use of uses) {
      await use(await lose());
      const before = await getIds();
      await create();
      expect(await getIds()).toHaveLength(before.length + 1);
    }
  },
);
