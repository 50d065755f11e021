import type { InternalAxiosRequestConfig } from "axios";
import { forgetWrites } from "./sendOnce";

const CHANGING_METHODS = ["delete", "patch", "put"];

/** What is written to when something is made. */
export const toCreation = (url: string) => `create ${url}`;

/** What was made there has been found. */
export const forgetCreations = (url: string) => forgetWrites((to) => to === toCreation(url));

/**
 * Whoever has come to one thing has found what was made beside it: the next one is another. What is made from that
 * thing itself, such as a room's branches, may still be unseen.
 */
export function forgetCreationsBeside(url: string) {
  const list = url.slice(0, url.lastIndexOf("/")) || url;
  forgetWrites((to) => to.startsWith(toCreation(list)) && !to.startsWith(toCreation(`${url}/`)));
}

/** Things are changed and deleted where all of them are seen. */
export function forgetFoundCreations({ method = "", url = "" }: InternalAxiosRequestConfig) {
  if (CHANGING_METHODS.includes(method) || url.endsWith("/delete")) forgetCreationsBeside(url);
}
