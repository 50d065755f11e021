/*
 * Swaps the app's navigation for a blocking screen and back, and checks what survives. Blocking
 * unmounts the whole navigator, so the open screens and a link that arrives meanwhile must be kept
 * somewhere outside it to turn up again afterwards.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { getOpenScreens } from "@testing/TestNavigation";
import { TestRoot } from "@testing/TestRoot";
import { act, render, screen, waitFor } from "@testing-library/react";
import { Linking, Text } from "react-native";
import { RootNavigationProvider } from "@/navigation/RootNavigationProvider";
import { navigationRef } from "@/services/navigation/navigationRef";
import { BlockingScreen } from "./BlockingScreen";

const Stack = createNativeStackNavigator();
const Empty = () => null;

/**
 * The two branches have different element types, so React discards one tree and mounts the other
 * instead of updating it.
 */
const App = ({ isBlocked }: { isBlocked: boolean }) => (
  <TestRoot>
    {isBlocked ? (
      <BlockingScreen>
        <Text>점검 중</Text>
      </BlockingScreen>
    ) : (
      <RootNavigationProvider userId="user-jiu">
        <Stack.Navigator>
          {["BottomTabNavigator", "SettingScreen", "FeedDetailScreen"].map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
        </Stack.Navigator>
      </RootNavigationProvider>
    )}
  </TestRoot>
);

test("a gate gives the reader's place back, and opens the link that came meanwhile", async () => {
  const { rerender } = render(<App isBlocked={false} />);
  await waitFor(() => expect(getOpenScreens()).toEqual(["BottomTabNavigator"]));
  act(() => navigationRef.navigate("SettingScreen"));

  // Two screens are open by now. A navigator that merely started afresh would show
  // BottomTabNavigator alone and fail the check below.
  rerender(<App isBlocked />);
  expect(screen.getByText("점검 중")).toBeTruthy();
  rerender(<App isBlocked={false} />);
  await waitFor(() => expect(getOpenScreens()).toEqual(["BottomTabNavigator", "SettingScreen"]));

  rerender(<App isBlocked />);
  // The cast reaches _dispatchEvent, which the type of Linking doesn't have. The link goes out
  // while no navigator is mounted to receive it.
  const phone = Linking as unknown as { _dispatchEvent: (event: string, link: { url: string }) => void };
  phone._dispatchEvent("url", { url: "zorlicharacter://feed/7" });
  rerender(<App isBlocked={false} />);
  await waitFor(() => expect(getOpenScreens()?.at(-1)).toBe("FeedDetailScreen"));
});
