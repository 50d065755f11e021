/*
 * Checks how an update error is turned into a code, and that the seen mark of a chat doesn't go
 * down.
 */
import { AxiosError, type AxiosResponse } from "axios";
import { NetworkError } from "@/services/http/errors";
import { extractSnapshotErrorCode } from "./applySnapshot";
import { isSnapshotUpdateSeen, useSnapshotUpdateSeenStore } from "./updateInfo";

/**
 * Fills in just the status and the body of the response, which the code lookup reads.
 */
const failure = (status: number, data?: unknown) =>
  new AxiosError("", "", undefined, undefined, { status, data } as AxiosResponse);

test.each([
  ["the body's code wins", 409, { code: "STALE_BASE_SNAPSHOT" }, "STALE_BASE_SNAPSHOT"],
  ["the code may lie deeper", 500, { data: { code: "NOT_LEADER" } }, "NOT_LEADER"],
  ["an unknown code is ignored", 404, { code: "toString" }, "NOT_FOUND"],
  ["a text has no code", 409, "busy", "BACKFILL_IN_PROGRESS"],
  ["unknown status and code", 500, { code: "OTHER" }, "UNKNOWN"],
])("why an update failed: %s", (_name, status, body, code) => {
  // Runs each case as a `NetworkError` and as the bare Axios error, since `read` has a branch for
  // both.
  expect(extractSnapshotErrorCode(new NetworkError(failure(status, body)))).toBe(code);
  expect(extractSnapshotErrorCode(failure(status, body))).toBe(code);
});

test("the highest seen version counts", () => {
  const { markSeen, reset } = useSnapshotUpdateSeenStore.getState();
  markSeen("room", 5);
  // Marking 3 after 5 leaves the mark at 5, so 5 is seen and 6 isn't.
  markSeen("room", 3);
  expect([5, 6].map((version) => isSnapshotUpdateSeen("room", version))).toEqual([true, false]);
  expect(isSnapshotUpdateSeen("other", 1)).toBe(false);
  // Empties the store, which the whole module shares; after that even version 1 is unseen.
  reset();
  expect(isSnapshotUpdateSeen("room", 1)).toBe(false);
});
