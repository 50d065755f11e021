/*
 * Checks against a test backend that a creation whose answer was lost doesn't leave two entries
 * when it is tried again. The first table repeats the same request; its `uses` are what a user
 * does with the lost entry once it is found, after which the next creation must make a new one.
 * The second table changes the words between the attempts. The tests judge by the server's own
 * lists and share one backend, so they compare with what was there before.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

/**
 * The imports are dynamic because static ones would run before beforeAll has put the backend's
 * address into the environment.
 */
const load = async () => ({
  ...(await import("@/features/characterChat/api/deleteCharacterChats")),
  ...(await import("@/features/characterChat/api/postCharacterChat")),
  ...(await import("@/features/chatFolders/api/deleteChatFolders")),
  ...(await import("@/features/chatFolders/api/patchChatFolder")),
  ...(await import("@/features/chatFolders/api/postChatFolder")),
  ...(await import("@/features/chatProfiles/api/deleteChatProfile")),
  ...(await import("@/features/chatProfiles/api/patchChatProfile")),
  ...(await import("@/features/chatProfiles/api/postChatProfile")),
  ...(await import("@/features/partyChat/api/deletePartyChat")),
  ...(await import("@/features/partyChat/api/postPartyChats")),
  ...(await import("@/features/series/api/deleteStorySeries")),
  ...(await import("@/features/series/api/patchStorySeries")),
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
  backend = await startBackend({ scenario: "creator" });
  // Set before load() runs the app's modules, so the address is there whenever they read it.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
  app = await load();
  // Requests fail on purpose here, so what is written to console.error is dropped.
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
  /**
   * Called several times in a case and must send the same data each time, or the attempts would
   * not be repeats of each other.
   */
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
      // The branch has to start at a message, so one is fetched from the room first. This GET is
      // not touched by the faults, which are set for POST.
      const { messages } = await app.ApiInstance.TavioGen.get<{ messages: { _id: string }[] }>(
        `${STORY_ROOM}/messages?limit=1`,
      );
      const messageId = messages[0]?._id ?? "";
      return app.postChatByBranch({ chatId: "chat-winter-duke", messageId, title: "다른 길" });
    },
    uses: [(id) => app.forgetNewChats(id), (id) => app.deleteChat(id)],
  },
];

/**
 * The lists have different names in the answers, so the first array among the values is taken, and
 * an answer without one counts as empty. The counts below hold as long as a list fits into
 * limit=100.
 */
const getAll = async (service: "Tavio" | "TavioGen", list: string) => {
  const page = await app.ApiInstance[service].get<object>(`${list}?limit=100`);
  const all: { _id: string }[] = Object.values(page).find(Array.isArray) ?? [];
  return all;
};

test.each(cases)(
  "a $what whose answer was lost is made once, and another one when it is wanted",
  async ({ service = "TavioGen", path, list = path, create, uses }) => {
    // Asks the server anew at each call, so it tells what was really made and not what the app
    // believes.
    const getIds = async () => (await getAll(service, list)).map(({ _id }) => _id);
    /** Gives the id of what was made all the same. */
    const lose = async () => {
      const before = await getIds();
      // With drop "after" the server acts and only its answer is lost: create() rejects, yet the
      // list must have grown by exactly one.
      await backend.operate({ faults: [{ path, method: "POST", drop: "after", status: 502 }] });
      await expect(create()).rejects.toThrow();
      // The faults stay in force until they are replaced, so they are emptied for the next
      // create() to get through.
      await backend.operate({ faults: [] });
      const made = (await getIds()).filter((id) => !before.includes(id));
      expect(made).toHaveLength(1);
      return made[0] ?? "";
    };
    // Kept for the end of the test, which removes what isn't in this list.
    const atFirst = await getIds();
    await lose();
    // Taken after the loss, so the lost entry is counted. With 2 entries at first this is 3; it
    // stays 3 after the repeat and is 4 after the creation that follows.
    const { length } = await getIds();
    await create();
    expect(await getIds()).toHaveLength(length);
    // The repeat above was answered, so the same data now asks for a further entry.
    await create();
    expect(await getIds()).toHaveLength(length + 1);
    // Each way of using the lost entry must cut its tie to the next create(). The count is taken
    // after the use because a deletion lowers it: from 5 entries to 4, then back to 5 with the new
    // one. Without a new one it would stay at 4.
    for (const use of uses) {
      await use(await lose());
      const before = await getIds();
      await create();
      expect(await getIds()).toHaveLength(before.length + 1);
    }
    // There is room for a few only.
    for (const id of await getIds()) if (!atFirst.includes(id)) await uses.at(-1)?.(id);
  },
);

/**
 * Shared by the first and the wanted version of the series, which then override what is to differ.
 */
const SERIES = {
  name: "여름 이야기",
  description: "",
  portraitImageUrl: "/cdn/stories/mars-farm/portrait.webp",
  initialStoryIds: ["mars-farm"],
};
type Form = Pick<Case, "what" | "service" | "path" | "list"> & {
  /**
   * `data` is typed never so that functions with different parameter types all fit; the test casts
   * what it passes. The set goes along with every attempt of one form and ties them together
   * although their words differ.
   */
  send: (data: never, unanswered: Set<string>) => Promise<unknown>;
  /** What is sent, one after the other. */
  first: object;
  /**
   * Sent last in each half of the test. It lacks or empties things that `first` has, so that
   * leftovers of the first attempt would be noticed.
   */
  wanted: object;
  /**
   * How the list must show the wanted version. The folder's chatCount of 0, for example, proves
   * that the chat sent with the first attempt is gone.
   */
  shown: object;
  /** What somebody does who has found the first one. */
  touch: (id: string) => Promise<unknown>;
};
const forms: Form[] = [
  {
    what: "chat folder",
    path: "/chat-folders",
    send: (...sent) => app.postChatFolder(...sent),
    first: { name: "휴가", chatIds: ["chat-winter-duke"] },
    wanted: { name: "여름 휴가" },
    shown: { name: "여름 휴가", chatCount: 0 },
    touch: (folderId) => app.patchChatFolder({ folderId, name: "겨울 휴가" }),
  },
  {
    what: "series",
    service: "Tavio",
    path: "/story-series",
    list: "/story-series/user/user-jiu",
    send: (...sent) => app.postStorySeries(...sent),
    first: { ...SERIES, isPublishing: true },
    wanted: { ...SERIES, name: "한여름 이야기", initialStoryIds: [] },
    shown: { name: "한여름 이야기", storyIds: [], visibility: "private" },
    touch: (seriesId) => app.patchStorySeries({ seriesId, name: "늦여름 이야기" }),
  },
];

test.each(forms)(
  "a $what whose words have changed since its answer was lost stands once, unless it was found and changed",
  async ({ service = "TavioGen", path, list = path, send, first, wanted, shown, touch }) => {
    // Leaves out the ids known beforehand, so entries from other tests don't count.
    const getNew = async (known: string[]) =>
      (await getAll(service, list)).filter(({ _id }) => !known.includes(_id));
    const getIds = async () => (await getAll(service, list)).map(({ _id }) => _id);
    // Sends one attempt that has to fail for the caller. The faults are emptied before it returns,
    // so the next send is free of them.
    const lose = async (data: object, unanswered: Set<string>, drop?: "after") => {
      await backend.operate({ faults: [{ path, method: "POST", drop, status: 502 }] });
      await expect(send(data as never, unanswered)).rejects.toThrow();
      await backend.operate({ faults: [] });
    };
    const before = await getIds();
    // One set for the whole series of attempts, as long as the same form is open.
    const form = new Set<string>();
    await lose(first, form, "after");
    await lose(wanted, form);
    // The later spread wins, so the name goes back to that of `first`. The folder is thus sent as
    // "휴가", "여름 휴가", "휴가" and finally "여름 휴가".
    await lose({ ...wanted, ...first }, form);
    await send(wanted as never, form);
    // The whole array is compared, so this fails both for a second entry and for one that still
    // has earlier words.
    expect(await getNew(before)).toEqual([expect.objectContaining(shown)]);

    // A new set stands for another form, which knows nothing of the attempts above.
    const other = new Set<string>();
    const known = await getIds();
    await lose(first, other, "after");
    const [found] = await getNew(known);
    // Changing the lost entry shows that somebody has found it and is using it. The last attempt
    // must then leave it alone and make its own, which gives two new entries instead of one.
    await touch(found?._id ?? "");
    await send(wanted as never, other);
    expect(await getNew(known)).toHaveLength(2);
  },
);
