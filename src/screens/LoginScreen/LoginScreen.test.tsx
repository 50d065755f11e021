import { useRoute } from "@react-navigation/native";
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { getOpenScreens, TestNavigation } from "@testing/TestNavigation";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { navigationRef } from "@/services/navigation/navigationRef";
import type { RootRouteName } from "@/services/navigation/routes";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import LoginScreen from "./LoginScreen";

const Screens = () => (useRoute().name === "LoginScreen" ? <LoginScreen /> : null);
const getTarget = () => useRedirectUrlStore.getState().redirectUrl;

function open(routes: RootRouteName[], hasTarget: boolean) {
  if (hasTarget) useRedirectUrlStore.getState().setRedirectUrl({ screen: "AlarmScreen" });
  render(
    <QueryClientProvider client={new QueryClient()}>
      <TestNavigation routes={routes}>
        <Screens />
      </TestNavigation>
    </QueryClientProvider>,
  );
}

afterEach(() => {
  useRedirectUrlStore.getState().clearRedirectUrl();
  useCurrentUserStore.getState().clearCurrentUser();
});

test("the screen can be closed unless a link requires a login", () => {
  open(["LoginScreen", "BottomTabNavigator"], true);
  expect(screen.queryByRole("button", { name: "닫기" })).toBeNull();
  act(() => useRedirectUrlStore.getState().clearRedirectUrl());
  fireEvent.click(screen.getByRole("button", { name: "닫기" }));
  expect(getOpenScreens()).toEqual(["BottomTabNavigator"]);
});

test.each([
  ["leaving without a login clears the redirect", false],
  ["the redirect is kept after a login", true],
])("%s", (_name, signsIn) => {
  open(["BottomTabNavigator", "LoginScreen"], true);
  act(() => navigationRef.navigate("LoginScreen"));
  if (signsIn) act(() => useCurrentUserStore.getState().setCurrentUser({ id: "user-jiu", zorliUid: "jiu" }));
  act(() => navigationRef.goBack());
  expect(getTarget()).toEqual(signsIn ? { screen: "AlarmScreen" } : null);
});
