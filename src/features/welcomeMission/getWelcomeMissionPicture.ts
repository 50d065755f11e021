/*
 * Builds a mission picture's address; the name goes into the path as it is, unescaped.
 */
import { ENV } from "@/platform/env";

export const getWelcomeMissionPicture = (name: string) =>
  `${ENV.IMAGE_URL}/tavio/graphics/welcome-mission/welcome_mission_${name}.webp`;
