import { Easing } from "react-native-reanimated";
import { animation } from "./scales";

/** The design system's usual pace. */
export const easeInOut = Easing.bezier(...animation.easing.easeInOut);
