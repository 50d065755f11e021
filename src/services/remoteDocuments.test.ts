/*
 * Follows two stores against a test backend, one for an existing document and one for a missing
 * one. Snapshots are compared before subscribing, after the first answer, after a change on the
 * server and after the last subscriber has left.
 */
import { startBackend } from "@testing/startBackend";
import { waitFor } from "@testing-library/react";

test("a document is updated until its last subscriber leaves", async () => {
  const backend = await startBackend();
  // Set before the dynamic import, so that modules which read it while loading get this backend's
  // address.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const { FirestoreExternalStore } = await import("./remoteDocuments");
  const store = new FirestoreExternalStore<{ android: string }>({
    collection: "tavio",
    doc: "min_version_prod",
  });
  const missing = new FirestoreExternalStore({ collection: "tavio", doc: "none", defaultValue: { a: 1 } });
  expect([store.getSnapshot(), missing.getSnapshot()]).toEqual([
    { isLoading: true },
    { data: { a: 1 }, isLoading: true },
  ]);

  const detachFirst = store.subscribe(() => {});
  const onChange = jest.fn();
  const detachSecond = store.subscribe(onChange);
  const detachMissing = missing.subscribe(() => {});
  await waitFor(() => expect(store.getSnapshot()).toMatchObject({ data: { android: "1.0.0" } }));
  // The default only bridges the time until the first answer; a missing document then replaces it
  // with no data.
  expect(missing.getSnapshot()).toEqual({ isLoading: false });

  detachFirst();
  // One subscriber remains, so the snapshot still counts as current.
  expect(store.getSnapshot().isLoading).toBe(false);
  // Drops the calls made by the first answer, so the wait below needs a new one.
  onChange.mockClear();
  await backend.operate({ minVersion: { android: "2.0.0" } });
  await waitFor(() => expect(onChange).toHaveBeenCalled(), { timeout: 5000 });
  expect(store.getSnapshot().data?.android).toBe("2.0.0");

  detachSecond();
  expect(store.getSnapshot()).toMatchObject({ data: { android: "2.0.0" }, isLoading: true });
  detachMissing();
  await backend.stop();
});
