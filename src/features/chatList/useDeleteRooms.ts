import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { createPageEdits } from "@/services/query/createPageEdits";

type Options<Variables> = {
  request: (variables: Variables) => Promise<void>;
  getIds: (variables: Variables) => string[];
  /** The lists that show the rooms, and where their pages hold them. */
  keys: readonly QueryKey[];
  field: string;
  /** What else counts or offers rooms, apart from the home. */
  related?: { _def: QueryKey }[];
  success: string;
  onFailure: () => void;
};

/** Deletes rooms, and then takes them out of their lists. */
export function useDeleteRooms<Variables>({
  request,
  getIds,
  keys,
  field,
  related = [],
  success,
  onFailure,
}: Options<Variables>) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: request,
    onSuccess(_answer, variables) {
      createPageEdits(client, { keys, field }).removeItems(getIds(variables));
      for (const { _def } of [...related, homeQueryKeys.getHomePage])
        void client.invalidateQueries({ queryKey: _def });
      toast({ title: success });
    },
    // Without the error: it isn't meant for readers.
    onError: () => onFailure(),
  });
}
