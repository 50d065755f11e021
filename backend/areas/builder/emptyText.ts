/*
 * Holds the blank value of each field, which describeWork overlays and unrecognised choices fall
 * back to.
 */
import type { WorkText } from "./WorkText";

export const emptyText: WorkText = {
  name: "",
  teaser: "",
  intro: "",
  genre: "romance",
  target: "전체",
  tags: [],
  cover: "",
  isAdult: false,
  visibility: "public",
  situation: "",
  opening: "",
  replies: [],
  cast: [],
  events: [],
  endings: [],
  note: "",
};
