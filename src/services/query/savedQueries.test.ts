/*
 * Takes one marked query through a save, a simulated restart and a change of app version. A second
 * query without `isSaved` shows that unmarked data isn't stored.
 */
import { userStorage } from "@/services/storage/storages";
import { addQueryMeta, rootQueryClient } from "./rootQueryClient";
import { restoreSavedQueries } from "./savedQueries";

test("saved queries are restored at the next start, but not by another version of the app", () => {
  jest.useFakeTimers();
  const key = ["@story", "getStory", "a"];
  const other = ["@story", "getShareLink", "a"];
  addQueryMeta({ isSaved: true }, { _def: ["@story", "getStory"] });
  restoreSavedQueries();
  rootQueryClient.setQueryData(key, { name: "밤" });
  rootQueryClient.setQueryData(other, "link");
  // Longer than the save delay of 1000 ms, so the debounced save has run.
  jest.advanceTimersByTime(2000);

  rootQueryClient.clear();
  restoreSavedQueries();
  expect(rootQueryClient.getQueryData(key)).toEqual({ name: "밤" });
  expect(rootQueryClient.getQueryData(other)).toBeUndefined();

  // Only the version is changed, so the stored queries themselves can't be why nothing is
  // restored.
  const saved = JSON.parse(userStorage.getString("kept-queries") ?? "");
  userStorage.set("kept-queries", JSON.stringify({ ...saved, version: "0.9.0" }));
  rootQueryClient.clear();
  restoreSavedQueries();
  expect(rootQueryClient.getQueryData(key)).toBeUndefined();
});
