import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { intersection, pickBy } from "es-toolkit";
import { navigationRef } from "./navigationRef";

type Params = Record<string, unknown>;
type Opening = { name: string; params?: object; path?: string };

/** They tell how a screen was reached, not what it shows. */
const BESIDE = ["funnelId", "searchId"];

const getSubject = (params: object = {}): Params =>
  pickBy(
    params as Params,
    (value, key) => value !== undefined && /(?:^i|I|Ui)d$/.test(key) && !BESIDE.includes(key),
  );

function showSame(a: object | undefined, b: object | undefined): boolean {
  const [one, other] = [getSubject(a), getSubject(b)];
  const told = intersection(Object.keys(one), Object.keys(other));
  const isTold = told.length > 0 || Object.keys({ ...one, ...other }).length === 0;
  return isTold && told.every((key) => one[key] === other[key]);
}

/**
 * Opens a screen over all others. One that is open keeps what was written or chosen there, so that only what shows the
 * same is taken again: the topmost, or with `mayStepBack` the one that its reader has just come from.
 */
export function toOpening({ name, params, path }: Opening, { mayStepBack = false } = {}): NavigationAction {
  const [top, below] = (navigationRef.getRootState()?.routes ?? []).slice(-2).reverse();
  const shows = (route?: typeof top) => route?.name === name && showSame(route.params, params);
  const isOpen =
    name === "BottomTabNavigator" ||
    shows(top) ||
    (mayStepBack && shows(below) && Object.keys(getSubject(params)).length > 0);
  return isOpen ? CommonActions.navigate({ name, params, path, pop: true }) : StackActions.push(name, params);
}
