/*
 * Runs the release request form against a test backend, from opening the screen to checking the
 * stored result. The setup starts the backend, publishes its URL, loads the app's modules and
 * signs in, in that order. The test then takes a moderated character from the creator's contents,
 * submits the form for it and asks the backend whether the request has arrived.
 */
import { useRoute } from "@react-navigation/native";
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { MyContentItem } from "@/features/myContent/records";

/**
 * Static imports would run before `beforeAll` sets the backend's URL, so a module that reads it
 * while loading would miss it.
 */
const loadModules = async () => ({
  ...(await import("./RequestReleaseCharacterScreen")),
  ...(await import("@testing/TestNavigation")),
  ...(await import("@/services/navigation/navigationRef")),
  ...(await import("@/features/myContent/api")),
});

let backend: TestBackend;
let app: Awaited<ReturnType<typeof loadModules>>;
beforeAll(async () => {
  backend = await startBackend({ scenario: "creator" });
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  app = await loadModules();
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

test("the form requests a character's release and closes", async () => {
  const { default: RequestReleaseCharacterScreen, TestNavigation, getOpenScreens, navigationRef } = app;
  const { contents } = await app.getMyContents({ type: "character", limit: 20 });
  // The form needs an item with moderation info. If the scenario has none, `find` gives undefined
  // and the destructuring fails the test here.
  const { sourceId, moderationInfo } = contents.find((each) => each.moderationInfo) as MyContentItem;

  // Renders nothing on the other route, so the form is on the page only after the navigation
  // below.
  const Screens = () =>
    useRoute().name === "RequestReleaseCharacterScreen" ? <RequestReleaseCharacterScreen /> : null;
  render(
    <QueryClientProvider client={new QueryClient()}>
      <TestNavigation routes={["MyInfoScreen", "RequestReleaseCharacterScreen"]}>
        <Screens />
      </TestNavigation>
    </QueryClientProvider>,
  );
  act(() =>
    navigationRef.navigate("RequestReleaseCharacterScreen", {
      character: { _id: sourceId, blockedInfo: moderationInfo },
    }),
  );
  await screen.findByRole("heading", { name: "수정 제출" });
  await userEvent.type(screen.getByRole("textbox", { name: "상세 내용" }), "이름을 바꿨어요");
  await userEvent.click(screen.getByRole("button", { name: "제출" }));
  // Closing happens after the request has finished, so the screen stack is polled instead of read
  // once.
  await waitFor(() => expect(getOpenScreens()).toEqual(["MyInfoScreen"]));
  // Asks the backend itself, which shows that the request was stored and not only that the form
  // closed.
  expect(await app.getMyCharacterReleaseRequestStatus(sourceId)).toEqual({ alreadyAppeared: true });
});
