/*
 * Checks how the builder's draft is restored from saved orders when players take turns on one
 * device.
 */
import { getCharacterCardsPath } from "@/features/arpg/api/postARPGCharacterCard";
import type { CurrentUser } from "@/features/session/records";
import { findReturned, saveOrder } from "@/services/http/orders";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/userStorage";
import { useARPGCharacterBuilderStore } from "./useARPGCharacterBuilderStore";

test("a character that was refused waits for its player, not for the next one", () => {
  const { begin } = useARPGCharacterBuilderStore.getState();
  // The player is signed in to the storage and the session before `begin`, which is expected to
  // find that player's orders.
  const enter = (id: string) => {
    userStorage.signIn(id);
    useCurrentUserStore.getState().setCurrentUser({ id } as CurrentUser);
    begin("game");
    return useARPGCharacterBuilderStore.getState();
  };
  enter("one");
  const url = getCharacterCardsPath("game");
  const data = { name: "달그림자", blessing: { high: 1, medium: 0, low: 0 }, penalty: {} };
  const order = { service: "TavioGen", url, place: url, data, hasWords: true, since: Date.now() } as const;
  // Two orders with the same data but different keys and states; only the first is `returned`.
  saveOrder({ ...order, writeKey: "first", state: "returned" });
  saveOrder({ ...order, writeKey: "second", state: "late" });
  // The draft holds points as text: 1 comes back as "1", and 0 as an empty field.
  const draft = { name: "달그림자", blessing: { high: "1", medium: "", low: "" } };
  const { creationKey } = enter("one");
  expect(findReturned(url)?.writeKey).toBe(creationKey);
  // Another window that begins with it makes another one.
  expect(enter("one")).toMatchObject(draft);
  // The draft is offered again, but under a new key.
  expect(useARPGCharacterBuilderStore.getState().creationKey).not.toBe(creationKey);
  // The second player gets an empty name, and the first still finds the draft afterwards.
  expect(enter("two").name).toBe("");
  expect(enter("one")).toMatchObject(draft);
});
