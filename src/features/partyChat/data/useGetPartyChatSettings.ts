import { useQuery } from "@tanstack/react-query";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import { throwWithoutData } from "@/services/query/errorOptions";

/** How the reader talks in all their parties; nothing until it is loaded. */
export const useGetPartyChatSettings = () =>
  useQuery({ ...partyChatQueryKeys.getPartyChatSettings, throwOnError: throwWithoutData }).data;
