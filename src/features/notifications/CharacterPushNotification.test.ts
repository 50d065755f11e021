import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { configure, waitFor } from "@testing-library/react";

configure({ asyncUtilTimeout: 20_000 });
jest.setTimeout(120_000);

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
});
afterAll(() => backend.stop());

const setVisibility = (state: "hidden" | "visible") => {
  jest.spyOn(document, "visibilityState", "get").mockReturnValue(state);
  document.dispatchEvent(new Event("visibilitychange"));
};

test("the red dot shows unread character messages and stays when the refetch fails", async () => {
  const { useNotificationToken } = await import("./deviceToken");
  const { rootQueryClient } = await import("@/services/query/rootQueryClient");
  const { useCharacterChatNotificationStore: store } = await import("@/features/chatList/stores");
  const { CharacterPushNotification } = await import("./CharacterPushNotification");
  const { onPush } = await import("@/platform/pushDelivery");
  const { fetchDeviceToken, saveToken } = useNotificationToken();
  await saveToken(await fetchDeviceToken());
  const seen: unknown[] = [];
  const stopListening = onPush(({ messageId }) => seen.push(messageId));

  const stop = CharacterPushNotification.start(rootQueryClient);
  const hasDot = () => store.getState().hasUnreadNotification;
  // The seed contains an unread message.
  await waitFor(() => expect(hasDot()).toBe(true));

  store.getState().setHasUnreadNotification(false);
  await backend.push({ messageId: "news", tavio_data: { type: "news" } });
  await waitFor(() => expect(seen).toContain("news"));
  expect(hasDot()).toBe(false);
  await backend.push({ messageId: "contact", tavio_data: { type: "contactCharacter" } });
  await waitFor(() => expect(hasDot()).toBe(true));

  await backend.operate({ faults: [{ path: "/character-chats", status: 500 }] });
  const before = (await backend.getRequests("/character-chats")).length;
  setVisibility("hidden");
  await Promise.resolve();
  setVisibility("visible");
  await waitFor(async () =>
    expect((await backend.getRequests("/character-chats")).length).toBeGreaterThan(before),
  );
  await waitFor(() => expect(rootQueryClient.isFetching()).toBe(0));
  expect(hasDot()).toBe(true);
  stop();
  stopListening();
});
