import { type QueryClient, type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { acceptStatus } from "@/services/http/acceptStatus";
import { changeAtOnce } from "@/services/query/changeAtOnce";
import { createPageEdits } from "@/services/query/createPageEdits";

type Options<Variables> = {
  request: (variables: Variables) => Promise<void>;
  getIds: (variables: Variables) => string[];
  /** The lists that show the rooms, and where their pages hold them. */
  keys: readonly QueryKey[];
  field: string;
  /** What else counts or offers rooms, apart from the home. */
  related?: { _def: QueryKey }[];
  reloadHome?: (client: QueryClient) => Promise<void>;
  success: string;
  onFailure: () => void;
};

/** Deletes rooms. They leave their lists at once, and come back when the server refuses. */
export function useDeleteRooms<Variables>({
  request,
  getIds,
  keys,
  field,
  related = [],
  reloadHome,
  success,
  onFailure,
}: Options<Variables>) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: (variables: Variables) =>
      changeAtOnce(client, {
        keys,
        edit: () => createPageEdits(client, { keys, field }).removeItems(getIds(variables)),
        request: () => request(variables).catch(acceptStatus(404)),
      }),
    onSuccess() {
      for (const { _def } of related) void client.invalidateQueries({ queryKey: _def });
      void reloadHome?.(client);
      // What was still being written there has been given back.
      void refreshBalances(client);
      toast({ title: success });
    },
    // Without the error: it isn't meant for readers.
    onError: () => onFailure(),
  });
}
