import { useAdultTransitionAlertStore } from "@/features/storyDetail/useAdultTransitionAlertStore";

/** Which notices of a conversion to sensitive content the author has closed, for good. */
export function useAdultTransitionAlert() {
  const closedIds = useAdultTransitionAlertStore(({ blockedCharacterIds }) => blockedCharacterIds);
  return {
    isAlertBlockedForCharacter: (id: string) => closedIds?.includes(id) ?? false,
    onPressCloseAdultAlert: useAdultTransitionAlertStore(
      ({ addBlockedCharacterId }) => addBlockedCharacterId,
    ),
  };
}
