import type { ImageRef } from "expo-image-manipulator";

/** Phones offer no way to draw behind a picture. */
export function addWhiteGround(_picture: ImageRef) {}
