/*
 * Drives a test navigator through a series of pushes and checks which screens are still open
 * afterwards. Each character page runs the hook under test together with a leave guard, and the
 * guard is on only for a page opened on its comment tab. Such a page stands in for one with unsent
 * text. The pushes build on each other, so their order matters.
 */
import { useRoute } from "@react-navigation/native";
import { getOpenScreens, TestNavigation } from "@testing/TestNavigation";
import { useEffect } from "react";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { rootNavigation } from "@/services/navigation/useRootNavigation";
import { useOnePagePerCharacter } from "./useOnePagePerCharacter";

/**
 * Gets an entry when a page's effect first runs, so a stack reset that remounted a page would add
 * an extra one.
 */
const mounted: string[] = [];

function CharacterPage({ characterId, initialTabKey }: { characterId: string; initialTabKey?: string }) {
  useOnePagePerCharacter(characterId);
  useLeaveGuard({ isOn: initialTabKey === "comment", ask: async () => false });
  useEffect(() => {
    mounted.push(characterId);
  }, [characterId]);
  return null;
}
function Screen() {
  const { name, params } = useRoute();
  return name === "CharacterInfoScreen" ? <CharacterPage {...(params as { characterId: string })} /> : null;
}
/**
 * The async act lets effects and the stack reset they dispatch settle before the next expectation
 * reads the stack.
 */
const push = (...route: Parameters<typeof rootNavigation.push>) =>
  act(async () => rootNavigation.push(...route));

test("opening a character's page removes its older pages and chats, except one with an unsent comment", async () => {
  let tree: ReactTestRenderer | undefined;
  await act(async () => {
    tree = create(
      <TestNavigation
        routes={["MyInfoScreen", "CharacterInfoScreen", "CharacterChatScreen", "StoryInfoScreen"]}
      >
        <Screen />
      </TestNavigation>,
    );
  });
  await push("CharacterInfoScreen", { characterId: "noa" });
  await push("CharacterChatScreen", { characterId: "noa" });
  await push("StoryInfoScreen", { characterId: "orbit" });
  await push("CharacterInfoScreen", { characterId: "noa", initialTabKey: "comment" });
  expect(getOpenScreens()).toEqual(["MyInfoScreen", "StoryInfoScreen", "CharacterInfoScreen"]);
  // Two pages were pushed and there are two entries, so the reset kept the new page mounted.
  expect(mounted).toEqual(["noa", "noa"]);

  // The page below has its guard on, so it stays and two pages of the same character are open.
  await push("CharacterInfoScreen", { characterId: "noa" });
  expect(getOpenScreens()).toEqual([
    "MyInfoScreen",
    "StoryInfoScreen",
    "CharacterInfoScreen",
    "CharacterInfoScreen",
  ]);
  await act(async () => tree?.unmount());
});
