import { type NavigationAction, StackActions } from "@react-navigation/native";
import { navigationRef } from "./navigationRef";

/** Pages that people write on, and the param that names what each is about. */
const SUBJECTS: Record<string, string> = {
  StoryInfoScreen: "characterId",
  CharacterInfoScreen: "characterId",
  FeedDetailScreen: "feedId",
};

type Target = { name?: string; params?: Record<string, unknown> };

/** Where an open page would be given another subject, the new one opens above it: what is half-written there stays. */
export function openAbove(action: NavigationAction): NavigationAction {
  const { name = "", params }: Target = action.payload ?? {};
  const subject = SUBJECTS[name];
  if (!subject || !navigationRef.isReady()) return action;
  const routes = (navigationRef.getRootState()?.routes ?? []) as Target[];
  const open = routes.findLast((route) => route.name === name);
  return open && open.params?.[subject] !== params?.[subject] ? StackActions.push(name, params) : action;
}
