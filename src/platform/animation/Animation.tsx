/*
 * Plays the Lottie animation at a URL once, starting when it is mounted.
 */
import LottieView from "lottie-react-native";
import type { AnimationProps } from "./animationProps";

export const Animation = ({ uri, width, height }: AnimationProps) => (
  <LottieView source={{ uri }} autoPlay loop={false} style={{ width, height }} />
);
