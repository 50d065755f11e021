/*
 * Describes a Lottie file's timing and size, and derives its length.
 */
import type { AnimationFile } from "@/platform/animation/animationProps";

/** As the animation's file says. */
export type LottieFile = AnimationFile & { fr: number; ip: number; op: number; w: number; h: number };

export const getFrames = ({ ip, op }: LottieFile) => op - ip;
/**
 * 90 frames at 30 per second give 3000 ms.
 */
export const getDurationMs = (file: LottieFile) => (getFrames(file) / file.fr) * 1000;
