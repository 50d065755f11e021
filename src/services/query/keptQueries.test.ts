/*
 * Takes kept queries through saving, a cleared cache and reopening, on fake timers and the shared
 * root client. The marked query returns and the unmarked one doesn't; once the stored version is
 * altered, the marked one stays away too.
 */
import { userStorage } from "@/services/storage/userStorage";
import { openKeptQueries } from "./keptQueries";
import { queryMarks } from "./queryMarks";
import { rootQueryClient } from "./rootQueryClient";

test("what was on screen comes back at the next start, but not to another version of the app", () => {
  jest.useFakeTimers();
  const key = ["@story", "getStory", "a"];
  const other = ["@story", "getShareLink", "a"];
  queryMarks.kept.add({ _def: ["@story", "getStory"] });
  openKeptQueries();
  rootQueryClient.setQueryData(key, { name: "밤" });
  rootQueryClient.setQueryData(other, "link");
  // Saving is debounced by one second, so nothing is stored before the timers move.
  jest.advanceTimersByTime(2000);

  rootQueryClient.clear();
  openKeptQueries();
  expect(rootQueryClient.getQueryData(key)).toEqual({ name: "밤" });
  expect(rootQueryClient.getQueryData(other)).toBeUndefined();

  const kept = JSON.parse(userStorage.getString("kept-queries") ?? "");
  userStorage.set("kept-queries", JSON.stringify({ ...kept, version: "0.9.0" }));
  rootQueryClient.clear();
  openKeptQueries();
  expect(rootQueryClient.getQueryData(key)).toBeUndefined();
});
