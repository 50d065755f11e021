import type { InternalAxiosRequestConfig } from "axios";
import { requestOnce } from "./requestOnce";
import { forgetWrites } from "./sendOnce";
import type { ZorliApiService } from "./ZorliApiService";

/** So long after a lost answer a press for the same means the same one. Later it may be wanted once more. */
const LASTS_MS = 10 * 60 * 1000;
const CHANGING_METHODS = ["delete", "patch", "put"];

const toCreation = (url: string) => `create ${url}`;

/** Has something made that costs nothing. What is wanted twice is made twice, unless the first answer was lost. */
export const createOnce = <Result>(service: ZorliApiService, url: string, data: object): Promise<Result> =>
  requestOnce<Result>(service, { url, data, to: toCreation(url), lastsMs: LASTS_MS });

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
