import type { Route } from "@react-navigation/native";

/** Phones' screen readers find a new screen by themselves. */
export const screenFocus = {
  getName: (_route?: Pick<Route<string>, "key">): string | undefined => undefined,
  begin: () => {},
  arrive: () => {},
};
