/*
 * Tests account deletion against a backend started for this file, by dispatching the messages the
 * web page would send. The open helper signs in, mounts the screen above MyInfoScreen and waits
 * for its iframe, whose window then serves as the source of each message. The tests read the
 * session store, the open screens and the toast to see what a result did.
 */
import { useRoute } from "@react-navigation/native";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, screen, waitFor } from "@testing-library/react";

jest.setTimeout(120_000);

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  // The app modules are imported inside the open helper, after this line has run, so a backend URL
  // read while they load is already this one.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
});
afterAll(() => backend.stop());

/** Renders the screen and returns a function that sends a result from its page. */
async function open() {
  const { getOpenScreens, TestNavigation } = await import("@testing/TestNavigation");
  const { ENV } = await import("@/platform/env");
  const { navigationRef } = await import("@/services/navigation/navigationRef");
  const { useCurrentUserStore } = await import("@/services/session/useCurrentUserStore");
  const { default: UnregisterScreen } = await import("./UnregisterScreen");
  const Screens = () => (useRoute().name === "UnregisterScreen" ? <UnregisterScreen /> : null);
  await signIn(backend);
  render(
    <TestNavigation routes={["MyInfoScreen", "UnregisterScreen"]}>
      <Screens />
    </TestNavigation>,
  );
  act(() => navigationRef.navigate("UnregisterScreen"));
  const frame = await screen.findByTitle<HTMLIFrameElement>("회원 탈퇴", {}, { timeout: 20_000 });
  return {
    getOpenScreens,
    isSignedIn: () => useCurrentUserStore.getState().currentUser !== null,
    // The origin defaults to that of the SSO page; a test passes another one to play a foreign
    // page. Running inside act lets React apply the resulting updates before the test goes on.
    report: (payload: object, origin = new URL(ENV.SSO_WEBVIEW_URL).origin) =>
      act(async () => {
        const data = JSON.stringify({ name: "unregister_result", payload });
        window.dispatchEvent(new MessageEvent("message", { data, origin, source: frame.contentWindow }));
      }),
  };
}

test("deleting the account logs out; messages of other pages are ignored", async () => {
  const { isSignedIn, report } = await open();
  await report({ success: true }, "https://evil.example");
  // Logging out is asynchronous, so a check made at once could pass even if the message had been
  // accepted. The wait gives a wrong logout time to show.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(isSignedIn()).toBe(true);
  await report({ success: true });
  await waitFor(() => expect(isSignedIn()).toBe(false));
});

test("a failure with a message closes the page; without a message it stays open", async () => {
  const { getOpenScreens, isSignedIn, report } = await open();
  await report({ success: false, error: { message: "" } });
  expect(getOpenScreens()).toEqual(["MyInfoScreen", "UnregisterScreen"]);
  await report({ success: false, error: { message: "정산이 끝난 뒤에 탈퇴할 수 있어요" } });
  expect(getOpenScreens()).toEqual(["MyInfoScreen"]);
  expect((await screen.findByRole("status")).textContent).toBe("정산이 끝난 뒤에 탈퇴할 수 있어요");
  expect(isSignedIn()).toBe(true);
});
