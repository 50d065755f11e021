import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { isEqual, pickBy } from "es-toolkit";
import { navigationRef } from "./navigationRef";

type Params = Record<string, unknown>;
type Opening = { name: string; params?: object; path?: string };

/** They tell how a screen was reached, or where it begins, not what it shows. */
const BESIDE = ["funnelId", "searchId", "baseSetId", "initialStartingSetId", "chatProfileId"];

const getSubject = (params: object = {}): Params =>
  pickBy(
    params as Params,
    (value, key) => value !== undefined && /(?:^i|I|Ui)d$/.test(key) && !BESIDE.includes(key),
  );

function findFront({ name, params }: Opening) {
  const shows = (route?: { name: string; params?: object }) =>
    route?.name === name && isEqual(getSubject(route.params), getSubject(params));
  const [top, below] = (navigationRef.getRootState()?.routes ?? []).slice(-2).reverse();
  return { isOnTop: shows(top), isBelow: shows(below) };
}

/** Whether a screen that shows this lies right below the topmost. */
export const isBelow = (opening: Opening) => findFront(opening).isBelow;

/**
 * Opens a screen over all others. One that is open keeps what was written or chosen there, so that only what shows the
 * same is taken again: the topmost, or with `mayStepBack` the one that its reader has just come from.
 */
export function toOpening({ path, ...opening }: Opening, { mayStepBack = false } = {}): NavigationAction {
  const { name, params } = opening;
  const front = findFront(opening);
  const isOpen =
    name === "BottomTabNavigator" ||
    front.isOnTop ||
    (mayStepBack && front.isBelow && Object.keys(getSubject(params)).length > 0);
  return isOpen ? CommonActions.navigate({ name, params, path, pop: true }) : StackActions.push(name, params);
}
