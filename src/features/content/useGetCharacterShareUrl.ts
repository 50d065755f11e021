import { useQuery } from "@tanstack/react-query";
import { characterQueryKeys } from "./characterQueryKeys";

/** Gives a function that fetches the work's public link, when somebody wants to share it. */
export function useGetCharacterShareUrl(characterId: string) {
  const { refetch } = useQuery({ ...characterQueryKeys.getCharacterShareUrl(characterId), enabled: false });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}
