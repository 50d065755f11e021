/*
 * Exposes the whole query result, so callers handle missing data themselves.
 */
import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

export const useGetPebbitCosts = () => useQuery(megaTalkQueryKeys.getPebbitCosts);
