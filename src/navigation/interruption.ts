import type { NavigationState } from "@react-navigation/native";

let isOn = false;
let place: NavigationState | undefined;
let link: string | undefined;

/** What waits while something stands in place of the screens: where the reader was, and the last link that came. */
export const interruption = {
  begin() {
    isOn = true;
  },
  holdPlace(state: NavigationState | undefined) {
    isOn = false;
    place = state;
  },
  /** Nothing after a crash: the place itself may have caused it. */
  takePlace(): NavigationState | undefined {
    const held = isOn ? place : undefined;
    place = undefined;
    return held;
  },
  holdLink(address: string) {
    link = address;
  },
  takeLink(): string | undefined {
    const held = link;
    link = undefined;
    return held;
  },
};
