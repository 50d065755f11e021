import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

const load = async () => ({
  ...(await import("@/features/characterChat/api/deleteCharacterChats")),
  ...(await import("@/features/characterChat/api/postCharacterChat")),
  ...(await import("@/features/chatFolders/api/beginChatFolder")),
  ...(await import("@/features/chatFolders/api/deleteChatFolders")),
  ...(await import("@/features/chatFolders/api/postChatFolder")),
  ...(await import("@/features/chatProfiles/api/beginChatProfile")),
  ...(await import("@/features/chatProfiles/api/deleteChatProfile")),
  ...(await import("@/features/chatProfiles/api/patchChatProfile")),
  ...(await import("@/features/chatProfiles/api/postChatProfile")),
  ...(await import("@/features/partyChat/api/beginPartyChat")),
  ...(await import("@/features/partyChat/api/deletePartyChat")),
  ...(await import("@/features/partyChat/api/postPartyChats")),
  ...(await import("@/features/series/api/beginStorySeries")),
  ...(await import("@/features/series/api/deleteStorySeries")),
  ...(await import("@/features/series/api/postStorySeries")),
  ...(await import("@/features/shortcuts/api/beginShortcutCommand")),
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
  backend = await startBackend({ scenario: "creator" });
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
  app = await load();
  jest.spyOn(console, "error").mockImplementation(() => {});
}, 120_000);
afterAll(() => backend.stop());

const STORY_ROOM = "/v3/chats/chat-winter-duke";
const profileId = "profile-jiu";
const PARTY = {
  ...{ storyId: "lighthouse-42", title: "등대에서 만나요", maxMemberCount: 3, chatModelId: "megatalk" },
  ...{
    visibility: "public" as const,
    profile: { nickname: "지우", profileImageUrl: "/cdn/people/jiu.webp" },
  },
};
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
    what: "party",
    path: "/party-chats",
    list: "/user-party-chats",
    create: () => app.postPartyChats(PARTY),
    uses: [() => app.forgetNewParties(), (userPartyChatId) => app.deletePartyChat({ userPartyChatId })],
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

const getAll = async (service: "Tavio" | "TavioGen", list: string) => {
  const page = await app.ApiInstance[service].get<object>(`${list}?limit=100`);
  const all: { _id: string }[] = Object.values(page).find(Array.isArray) ?? [];
  return all;
};

test.each(cases)(
  "a $what whose answer was lost is made once, and another one when it is wanted",
  async ({ service = "TavioGen", path, list = path, create, uses }) => {
    const getIds = async () => (await getAll(service, list)).map(({ _id }) => _id);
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

const SHORTCUT = { name: "산책", description: "걷기", prompt: "밖으로 나간다" };
const SERIES = {
  name: "여름 이야기",
  description: "",
  portraitImageUrl: "/cdn/stories/mars-farm/portrait.webp",
  initialStoryIds: ["mars-farm"],
};
type Form = Pick<Case, "what" | "service" | "path" | "list"> & {
  begin: () => unknown;
  /** What is sent, one after the other. */
  first: object;
  wanted: object;
  shown: object;
  /** How the first one gives way. */
  way?: "DELETE" | "PATCH";
};
const forms: Form[] = [
  {
    what: "chat profile",
    service: "Tavio",
    path: `/profiles/${profileId}/chat-profiles`,
    begin: () => app.beginChatProfile(),
    first: { profileId, name: "마루" },
    wanted: { profileId, name: "마루", information: "늘 졸린 사람" },
    shown: { name: "마루", information: "늘 졸린 사람" },
  },
  {
    what: "chat folder",
    path: "/chat-folders",
    begin: () => app.beginChatFolder(),
    first: { name: "휴가", chatIds: ["chat-winter-duke"] },
    wanted: { name: "여름 휴가" },
    shown: { name: "여름 휴가", chatCount: 0 },
  },
  {
    what: "shortcut",
    path: "/shortcut-commands",
    list: "/shortcut-commands/me",
    begin: () => app.beginShortcutCommand(),
    first: SHORTCUT,
    wanted: { ...SHORTCUT, name: "밤산책" },
    shown: { name: "밤산책" },
  },
  {
    what: "party",
    path: "/party-chats",
    list: "/user-party-chats",
    begin: () => app.beginPartyChat(),
    first: PARTY,
    wanted: { ...PARTY, title: "산에서 만나요" },
    shown: { partyChat: expect.objectContaining({ title: "산에서 만나요" }) },
  },
  {
    what: "series that is published after all",
    service: "Tavio",
    path: "/story-series",
    list: "/story-series/user/user-jiu",
    begin: () => app.beginStorySeries(),
    first: SERIES,
    wanted: { ...SERIES, name: "한여름 이야기", isPublishing: true },
    shown: { name: "한여름 이야기", storyIds: ["mars-farm"], visibility: "public" },
    way: "PATCH",
  },
  {
    what: "series that is to stay a draft",
    service: "Tavio",
    path: "/story-series",
    list: "/story-series/user/user-jiu",
    begin: () => app.beginStorySeries(),
    first: { ...SERIES, initialStoryIds: ["velvet-contract"], isPublishing: true },
    wanted: { ...SERIES, initialStoryIds: [] },
    shown: { storyIds: [], visibility: "private" },
    way: "PATCH",
  },
];

test.each(forms)(
  "a $what whose words have changed since its answer was lost stands once, as it is wanted",
  async ({ service = "TavioGen", path, list = path, begin, first, wanted, shown, way = "DELETE" }) => {
    const before = (await getAll(service, list)).map(({ _id }) => _id);
    const save = begin() as (data: object) => Promise<unknown>;
    const lose = async (data: object, method?: string) => {
      await backend.operate({ faults: [{ path: "/api/", method, drop: "after", status: 502 }] });
      await expect(save(data)).rejects.toThrow();
      await backend.operate({ faults: [] });
    };
    await lose(first);
    await lose(wanted, "POST");
    await lose(wanted, way);
    await save(wanted);
    const made = (await getAll(service, list)).filter(({ _id }) => !before.includes(_id));
    expect(made).toEqual([expect.objectContaining(shown)]);
  },
);

test("what was refused unheard leaves its form to what is sent next", async () => {
  const save = app.beginStorySeries();
  await backend.operate({ faults: [{ path: "/story-series", status: 502 }] });
  await expect(save({ ...SERIES, initialStoryIds: ["dungeon-chef"] })).rejects.toThrow();
  await backend.operate({ faults: [] });
  expect(await save({ ...SERIES, initialStoryIds: [] })).toMatchObject({ storyIds: [] });
});
