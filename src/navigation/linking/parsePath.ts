import { findFocusedRoute, getStateFromPath } from "@react-navigation/native";
import { escapeInvalidPercents } from "@/lib/urls";
import { config } from "./config";

export const HOME_PATH = "home/%EC%B6%94%EC%B2%9C/episode";

export type LinkState = NonNullable<ReturnType<typeof getStateFromPath>>;
type Leaf = { name: string; params?: object; path?: string };

/** Screens call the functions among their params, which no link can bring; a repeated text counts once. */
const getSafeParams = (params: object) =>
  Object.entries(params).flatMap(([name, value]): [string, string][] => {
    const text = Array.isArray(value) ? value[0] : value;
    return typeof text === "string" && !/^on[A-Z]/.test(name) ? [[name, text]] : [];
  });

/** The screen that a link leads to, above the tabs. */
export function parsePath(path: string): LinkState | undefined {
  const state = getStateFromPath(escapeInvalidPercents(path), config);
  const leaf = state && (findFocusedRoute(state) as Leaf | undefined);
  if (!leaf) return undefined;
  // Its filters are records.
  if (leaf.name === "AdultRankingDetailScreen") return parsePath(HOME_PATH);

  // With the path kept, the browser's address would be read as a new link after each step.
  delete leaf.path;
  const params = getSafeParams(leaf.params ?? {});
  if (params.length) leaf.params = Object.fromEntries(params);
  else delete leaf.params;
  return state;
}
