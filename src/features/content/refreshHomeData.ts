import type { QueryClient } from "@tanstack/react-query";
import { homeInfiniteQueries } from "./homeInfiniteQueries";
import { homeQueryKeys } from "./homeQueryKeys";

const { getCharactersByResourceUrl, getStoriesByResourceUrl } = homeInfiniteQueries;

/** After a change of what a person may or wants to see. Settles when all on screen has been asked for again. */
export const refreshHomeData = (queryClient: QueryClient) =>
  Promise.allSettled(
    [homeQueryKeys, getCharactersByResourceUrl, getStoriesByResourceUrl].map(({ _def }) =>
      queryClient.invalidateQueries({ queryKey: _def }),
    ),
  );
