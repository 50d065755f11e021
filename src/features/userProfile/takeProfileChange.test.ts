/*
 * Checks against a test backend that a saved change outlives a failed reload, and that a freshly
 * loaded record takes precedence over it.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
});
afterAll(() => backend.stop());

test("a saved change shows although the profile can't be loaded again", async () => {
  // These modules load only here, after beforeAll has set the backend's URL and signed in.
  const { useUserProfileStore } = await import("./useUserProfileStore");
  const { reloadMyProfile } = await import("./reloadMyProfile");
  const { takeProfileChange } = await import("./takeProfileChange");
  await reloadMyProfile();
  const before = useUserProfileStore.getState().userProfile;

  await backend.operate({ faults: [{ path: "/profiles", method: "GET", status: 500 }] });
  await takeProfileChange({ isAllowSensitiveContents: true });
  expect(useUserProfileStore.getState().userProfile).toEqual({ ...before, isAllowSensitiveContents: true });

  // takeProfileChange sends nothing to the backend, so the working load brings back the original
  // record, without the setting or this birth.
  await backend.operate({ faults: [] });
  await takeProfileChange({ birth: { year: "2001", month: "01", day: "09" } });
  expect(useUserProfileStore.getState().userProfile).toEqual(before);
});
