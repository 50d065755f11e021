import { useRoute } from "@react-navigation/native";
import { getOpenScreens, TestNavigation } from "@testing/TestNavigation";
import { act, render, screen, waitFor } from "@testing-library/react";
import { ENV } from "@/platform/env";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import UnregisterScreen from "./UnregisterScreen";

const PAGE_ORIGIN = new URL(ENV.SSO_WEBVIEW_URL).origin;
const Screens = () => (useRoute().name === "UnregisterScreen" ? <UnregisterScreen /> : null);
const isSignedIn = () => useCurrentUserStore.getState().currentUser !== null;

/** Renders the screen and returns a function that sends a result from its page. */
async function open() {
  render(
    <TestNavigation routes={["MyInfoScreen", "UnregisterScreen"]}>
      <Screens />
    </TestNavigation>,
  );
  act(() => {
    useCurrentUserStore.getState().setCurrentUser({ id: "user-jiu", zorliUid: "jiu" });
    navigationRef.navigate("UnregisterScreen");
  });
  const frame = await screen.findByTitle<HTMLIFrameElement>("회원 탈퇴");
  return (payload: object, origin = PAGE_ORIGIN) =>
    act(async () => {
      const data = JSON.stringify({ name: "unregister_result", payload });
      window.dispatchEvent(new MessageEvent("message", { data, origin, source: frame.contentWindow }));
    });
}

test("deleting the account logs out, also offline; messages of other pages are ignored", async () => {
  const report = await open();
  await report({ success: true }, "https://evil.example");
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(isSignedIn()).toBe(true);
  await report({ success: true });
  await waitFor(() => expect(isSignedIn()).toBe(false));
});

test("a failure with a message closes the page; without a message it stays open", async () => {
  const report = await open();
  await report({ success: false, error: { message: "" } });
  expect(getOpenScreens()).toEqual(["MyInfoScreen", "UnregisterScreen"]);
  await report({ success: false, error: { message: "정산이 끝난 뒤에 탈퇴할 수 있어요" } });
  expect(getOpenScreens()).toEqual(["MyInfoScreen"]);
  expect((await screen.findByRole("status")).textContent).toBe("정산이 끝난 뒤에 탈퇴할 수 있어요");
  expect(isSignedIn()).toBe(true);
});
