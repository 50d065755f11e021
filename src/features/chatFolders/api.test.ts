/*
 * Runs the folder requests against a real test backend and checks what the server does with them.
 * The modules are imported after the backend's address is set, and signing in comes before the
 * first test. The tests share that one backend, so the first puts its chats back where they were,
 * and the last compares with counts it took at its start instead of fixed numbers.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
let api: typeof import("./api");
let getChatRoomList: typeof import("@/features/storyChat/api")["getChatRoomList"];

beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  api = await import("./api");
  ({ getChatRoomList } = await import("@/features/storyChat/api"));
  await signIn(backend);
});
afterAll(() => backend.stop());

const PAGE = { limit: 40 };
const getFolders = async () => (await api.getChatFolders(PAGE)).folders ?? [];
/**
 * A null folderId lists the chats that are in no folder.
 */
const getChatIds = async (folderId: string | null) =>
  (await getChatRoomList({ ...PAGE, folderId })).chats.map(({ _id }) => _id);
/**
 * The response may hold more fields than the given ones; without a second argument any response
 * object will do.
 */
const failure = (statusCode: number, response = {}) => ({
  metadata: { statusCode, response: expect.objectContaining(response) },
});

test("folders can be created with chats, renamed, pinned and deleted without deleting their chats", async () => {
  const loose = await getChatIds(null);
  const chatIds = loose.slice(0, 2);
  // The name comes back without its outer spaces, and the id that is not one of the user's chats
  // is left out: three ids are sent, chatCount is 2.
  const folder = await api.postChatFolder({ name: " 여행 중에 ", chatIds: [...chatIds, "somebody-elses"] });
  expect(folder).toMatchObject({ name: "여행 중에", chatCount: 2, thumbnailImageUrls: { length: 2 } });
  expect(await getChatIds(folder._id)).toEqual(chatIds);

  await api.patchPinChatFolder(folder._id);
  await api.patchChatFolder({ folderId: folder._id, name: "여행 (2)" });
  // Pinning brings the folder to the top, and the rename leaves its chats alone. Once it is
  // unpinned another folder is first again.
  expect((await getFolders())[0]).toMatchObject({ _id: folder._id, name: "여행 (2)", chatCount: 2 });
  await api.patchUnpinChatFolder(folder._id);
  expect((await getFolders())[0]).toMatchObject({ _id: "folder-palace" });

  await api.patchMoveChats({ chatIds: chatIds.slice(0, 1), targetFolderId: "folder-next" });
  expect(await getChatIds("folder-next")).toEqual(chatIds.slice(0, 1));
  await api.patchMoveChats({ chatIds: chatIds.slice(0, 1), targetFolderId: null });
  // The unknown id does not make the request fail. The folder's chats are loose again afterwards,
  // in the same order as at the start.
  await api.deleteChatFolders({ folderIds: [folder._id, "unknown"] });
  expect(await getChatIds(null)).toEqual(loose);
});

// Empty, blank, emoji and markup names are refused, and so is one of 33 characters, one above the
// limit of 32. Creating and renaming follow the same rules.
test.each(["", "   ", "별 ⭐️", "<b>", "가".repeat(33)])("rejects the folder name %j", async (name) => {
  await expect(api.postChatFolder({ name })).rejects.toMatchObject(failure(400));
  await expect(api.patchChatFolder({ folderId: "folder-next", name })).rejects.toMatchObject(failure(400));
});

test("auto-organize creates the previewed folders once", async () => {
  const before = await getFolders();
  const loose = await getChatIds(null);
  const { previewId } = await api.postAutoOrganizePreview();
  const { folders = [] } = await api.getAutoOrganizePreviewFolders({ ...PAGE, previewId });
  // Two chats belong to the same story.
  expect(folders).toHaveLength(loose.length - 1);
  const [first] = folders;
  const inside = await api.getAutoOrganizePreviewChats({
    ...PAGE,
    previewId,
    storyId: first?.storyId ?? "",
  });
  expect(inside).toMatchObject({ chats: [{ _id: loose[0] }], nextCursor: null });

  const applying = api.postAutoOrganizeApply({ previewId });
  // The short wait lets the first request reach the server, so the second one meets it while it is
  // still being worked on.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect(api.postAutoOrganizeApply({ previewId })).rejects.toMatchObject(
    failure(409, { code: "auto_organize_in_progress" }),
  );
  await applying;
  expect(await getChatIds(null)).toEqual([]);
  expect(await getFolders()).toHaveLength(before.length + folders.length);
  // An applied preview is gone, so its id cannot create the folders a second time.
  await expect(api.postAutoOrganizeApply({ previewId })).rejects.toMatchObject(
    failure(400, { code: "not_found_preview" }),
  );
});
