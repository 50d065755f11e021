/*
 * Joins a random adjective and the name, removes whitespace and keeps 12 characters.
 */
import { pickOne } from "./pickOne";

const ADJECTIVES = ["새벽의", "비오는날", "창가의", "잠못드는", "골목끝", "첫눈같은", "소문난", "조용한"];
const LENGTH = 12;

export const createNickname = (name: string) =>
  `${pickOne(ADJECTIVES)}${name}`.replace(/\s/g, "").slice(0, LENGTH);
