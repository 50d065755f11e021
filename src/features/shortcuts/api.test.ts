/*
 * Runs the shortcut API against a test backend that is started once and shared by the tests. What
 * one test leaves behind is therefore seen by the next: pins are flipped back and the created
 * shortcut is deleted, while the test that fills the list comes last.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
let api: typeof import("./api");

// The order matters: the backend gives its URL, the URL goes into the environment, and only then
// is the API module loaded. A static import would run before this hook and could read the variable
// too early.
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  api = await import("./api");
  await signIn(backend);
});
afterAll(() => backend.stop());

const CHAT = { chatId: "chat-winter-duke" };
const fields = { name: "새벽산책", description: "해 뜨기 전", prompt: "새벽 산책 장면을 써 줘." };
/**
 * Reads the list anew on each call, so the order after a toggle is the server's.
 */
const getTotal = async () => (await api.getChatShortcutCommands(CHAT)).total;
/**
 * Matches an error by the response kept in its metadata, ignoring its other properties.
 */
const refusal = (response: object) =>
  expect.objectContaining({
    metadata: expect.objectContaining({ response: expect.objectContaining(response) }),
  });

test("a story chat has the user's, the creator's and popular shortcuts", async () => {
  const { total, hub } = await api.getChatShortcutCommands(CHAT);
  expect(new Set(total.map(({ sourceType }) => sourceType))).toEqual(new Set(["PERSONAL", "CREATOR"]));
  expect(hub.length).toBeGreaterThan(30);
  expect(hub[0]).toMatchObject({ sourceType: "HUB", isPinned: false, nickname: expect.any(String) });
  // The mapper for hub items leaves the prompt out.
  expect(hub[0]).not.toHaveProperty("prompt");
  await expect(api.getChatShortcutCommands({ chatId: "somebody-elses" })).rejects.toThrow();

  // The second shortcut is taken because pinning has to move it to the front, which would prove
  // nothing for the first.
  const [first, second] = total;
  await api.toggleChatShortcutPinned({ id: second?._id ?? "", ...CHAT });
  expect((await getTotal())[0]).toMatchObject({ _id: second?._id, isPinned: true });
  // A pin belongs to one chat, so the party chat must not show it.
  const other = await api.getPartyChatShortcutCommands({ partyChatId: "party-socks" });
  expect(other.total.some(({ isPinned }) => isPinned)).toBe(false);
  // The same call again removes the pin, and the former first shortcut leads again.
  await api.toggleChatShortcutPinned({ id: second?._id ?? "", ...CHAT });
  expect((await getTotal())[0]?._id).toBe(first?._id);
});

test("creates, updates and deletes a shortcut", async () => {
  const { _id: id } = await api.createShortcutCommand(fields);
  expect(await api.getShortcutCommand({ id })).toMatchObject({
    ...fields,
    isPublic: false,
    adminBlockedAt: null,
  });
  // It has to be public for the hub search below to find it.
  await api.updateShortcutCommand({ ...fields, id, name: "밤산책", isPublic: true });
  const found = await api.getHubShortcutCommands({ sort: "LATEST", keyword: "밤산책" });
  expect(found).toMatchObject({ totalCount: 1, list: [{ _id: id, isOwn: true }], nextCursor: null });
  await api.deleteShortcutCommand({ id });
  await expect(api.getShortcutCommand({ id })).rejects.toThrow();

  // All three fields break a rule: a ")" in the name, an empty description and a prompt of 401
  // characters. The refusal must name them in this order.
  await expect(
    api.createShortcutCommand({ name: "괄호)", description: "", prompt: "글".repeat(401) }),
  ).rejects.toEqual(
    refusal({
      data: ["name", "description", "prompt"].map((property) => expect.objectContaining({ property })),
    }),
  );
});

test("installs a hub shortcut once, up to the list's limit", async () => {
  const { list, nextCursor } = await api.getHubShortcutCommands({ sort: "POPULAR", keyword: "", limit: 20 });
  // The user's own hub shortcuts are left out, since the test installs somebody else's.
  const foreign = list.filter(({ isOwn }) => !isOwn);
  const id = foreign[0]?._id ?? "";
  expect(nextCursor).toBeTruthy();
  await api.installShortcutCommand({ id });
  expect((await api.getMyShortcutCommands()).items[0]).toMatchObject({
    name: foreign[0]?.name,
    sourceType: "PERSONAL",
    isOwn: false,
  });
  expect((await api.getHubShortcutCommand({ id })).importCount).toBe((foreign[0]?.importCount ?? 0) + 1);
  await expect(api.installShortcutCommand({ id })).rejects.toMatchObject({
    userMessage: "이미 내 단축어에 있어요",
  });
  // The installed copy has an id of its own, so editing it leaves the hub's shortcut as it was.
  const copy = { ...fields, id: (await api.getMyShortcutCommands()).items[0]?._id ?? "" };
  await api.updateShortcutCommand({ ...copy, isPublic: false });
  expect(await api.getShortcutCommand(copy)).toMatchObject(fields);
  expect((await api.getHubShortcutCommand({ id })).name).toBe(foreign[0]?.name);
  // An installed copy can be edited but not published.
  await expect(api.updateShortcutCommand({ ...copy, isPublic: true })).rejects.toThrow();
  await expect(api.deleteShortcutCommand({ id })).rejects.toThrow();
  await api.reportShortcutCommand({ id, reportType: "violence" });

  // Counts the list again before each creation and stops at 50, the installed copy included.
  while ((await api.getMyShortcutCommands()).items.length < 50) await api.createShortcutCommand(fields);
  // Takes a shortcut that is not installed yet, so the refusal comes from the limit and not from a
  // duplicate.
  await expect(api.installShortcutCommand({ id: foreign[1]?._id ?? "" })).rejects.toMatchObject({
    userMessage: "단축어는 50개까지 담을 수 있어요",
  });
});
