import type { CurrentUser } from "@/features/session/records";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useARPGCharacterBuilderStore } from "./useARPGCharacterBuilderStore";

test("a character that could not be made waits for its player, not for the next one", () => {
  const { setCurrentUser, clearCurrentUser } = useCurrentUserStore.getState();
  const { begin, keepAfterFailure, setName } = useARPGCharacterBuilderStore.getState();
  const getName = () => useARPGCharacterBuilderStore.getState().name;
  const fail = () => keepAfterFailure(useARPGCharacterBuilderStore.getState().creationKey);
  setCurrentUser({ id: "one" } as CurrentUser);
  setName("달그림자");
  fail();
  begin();
  expect(getName()).toBe("달그림자");

  fail();
  begin(["단비", "달그림자"]);
  expect(getName()).toBe("");

  setName("달그림자");
  fail();
  clearCurrentUser();
  setCurrentUser({ id: "two" } as CurrentUser);
  begin();
  expect(getName()).toBe("");
});
