/*
 * Runs the toggle provider and the reading hooks against a test backend. The backend's flags are
 * set first, then a provider without children and a separate `Reader` are rendered, and the
 * reader's JSON shows what arrived through the shared store. The store outlives each render, so
 * the tests wait for the expected values instead of trusting the first reading.
 */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, screen, waitFor } from "@testing-library/react";
import type { ComponentType, ReactNode } from "react";

const USERNOTE = "contents-fe-usernote";
const JIU = { id: "user-jiu", zorliUid: "jiu", email: "jiu@zorli.example" };

let backend: TestBackend;
let UnleashProvider: ComponentType<{ children: ReactNode }>;
let Reader: ComponentType;
let setCurrentUser: (user: typeof JIU | null) => void;

beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  // Static imports would load these modules before the backend's URL is in the environment.
  ({ UnleashProvider } = await import("./UnleashProvider"));
  const { useVariant, useAppFeatureFlag } = await import("./flags");
  const { useCurrentUserStore } = await import("@/services/session/useCurrentUserStore");
  const { userStorage } = await import("@/services/storage/storages");
  setCurrentUser = (user) => {
    // The storage changes before the user does, because the new user's client reads its saved
    // toggles from `userStorage` when it starts.
    if (user) userStorage.signIn(user.zorliUid);
    else userStorage.signOut();
    act(() => useCurrentUserStore.setState({ currentUser: user }));
  };
  Reader = () => {
    const { enabled, feature_enabled, payload } = useVariant(USERNOTE);
    const isOnHere = useAppFeatureFlag({ unleashKey: "USERNOTE" });
    return (
      <p role="status">{JSON.stringify({ enabled, feature_enabled, value: payload?.value, isOnHere })}</p>
    );
  };
});
afterAll(() => backend.stop());

const read = () => JSON.parse(screen.getByRole("status").textContent ?? "");
// Outside the provider, as in sheets and dialogs.
const open = () =>
  render(
    <>
      <UnleashProvider>{null}</UnleashProvider>
      <Reader />
    </>,
  );

// `enabled` needs a variant, `feature_enabled` doesn't. "{oops" can't be parsed, so the default
// switches with `app: true` apply; "null" is valid JSON, so there is no switch to read and the
// result is false.
test.each([
  [{ isOn: true }, { enabled: true, feature_enabled: true, isOnHere: true }],
  [
    { isOn: true, hasNoVariant: true },
    { enabled: false, feature_enabled: true, isOnHere: false },
  ],
  [
    { isOn: true, payload: { app: false } },
    { enabled: true, value: '{"app":false}', isOnHere: false },
  ],
  [
    { isOn: true, payload: "{oops" },
    { enabled: true, value: "{oops", isOnHere: true },
  ],
  [
    { isOn: true, payload: "null" },
    { enabled: true, value: "null", isOnHere: false },
  ],
])("toggle %j is read as %j", async (flag, expected) => {
  await backend.operate({ flags: { [USERNOTE]: flag } });
  const { unmount } = open();
  await waitFor(() => expect(read()).toMatchObject(expected));
  unmount();
});

test("each account has its own client, context and saved toggles", async () => {
  await backend.operate({ flags: { [USERNOTE]: { isOn: true, payload: "guest" } } });
  const { unmount } = open();
  await waitFor(() => expect(read().value).toBe("guest"));
  const [asGuest] = (await backend.getReceived("flags")).slice(-1);
  expect(asGuest).toMatchObject({
    appName: "app",
    "properties[isLogin]": "false",
    "properties[env]": "prod",
    // Gradual releases group guests by it.
    sessionId: expect.stringMatching(/^\d+$/),
  });
  expect(asGuest).not.toHaveProperty("userId");
  expect(asGuest).not.toHaveProperty("properties[isZorli]");

  // Set before the account changes: the guest's client would ask again only after 120 seconds, so
  // "jiu" has to come from the new client's first request.
  await backend.operate({ flags: { [USERNOTE]: { isOn: true, payload: "jiu" } } });
  setCurrentUser(JIU);
  await waitFor(() => expect(read().value).toBe("jiu"));
  const [asUser] = (await backend.getReceived("flags")).slice(-1);
  expect(asUser).toMatchObject({
    userId: "user-jiu",
    "properties[isLogin]": "true",
    "properties[isZorli]": "true",
  });

  // Without a response the guest's saved toggles apply.
  await backend.operate({ faults: [{ path: "/services/flags", status: 500 }] });
  // The server's flag still says "jiu" and its answers fail, so "guest" can only come from what
  // the first client saved.
  setCurrentUser(null);
  await waitFor(() => expect(read().value).toBe("guest"));
  unmount();
});
