import { useFocusEffect } from "@react-navigation/native";
import { useQuery } from "@tanstack/react-query";
import { useCallback } from "react";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** The reader's own room with a character, looked up each time the screen comes to the front. */
export function useGetCharacterChatByCharacterId(characterId: string) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, isFetching, isPending, refetch } = useQuery({
    ...characterChatQueryKeys.getCharacterChatByCharacterId(characterId),
    enabled: false,
    staleTime: 0,
  });
  useFocusEffect(
    // The focus runs it again whenever the function changes.
    useCallback(() => {
      if (isSignedIn && characterId) void refetch();
    }, [characterId, isSignedIn, refetch]),
  );
  return { recentChat: isError ? undefined : data, isLookingUp: isSignedIn && (isPending || isFetching) };
}
