import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { freePassage } from "@/services/navigation/freePassage";
import { useFixedScreen } from "./useFixedScreen";

/** What a link or a tab asks for isn't somebody's wish to go back. */
const FORWARD = ["NAVIGATE", "POP_TO", "PUSH", "JUMP_TO"];

/** Only what goes through `freePassage` takes this screen away: no swipe, no back button, no browser. */
export function useHeldScreen(onTryToLeave?: () => void) {
  const navigation = useNavigation();
  useFixedScreen();
  usePreventRemove(true, ({ data: { action } }) => {
    if (freePassage.isOpen()) navigation.dispatch(action);
    else if (!FORWARD.includes(action.type)) onTryToLeave?.();
  });
}
