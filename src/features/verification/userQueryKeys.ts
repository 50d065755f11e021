/*
 * Defines the queries about the user. None takes a parameter, so each has a single key, by which
 * the verification is invalidated after a check.
 */
import { getUser } from "@/features/session/api/getUser";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getUserInfo } from "./api/getUserInfo";
import { getUserVerification } from "./api/getUserVerification";

export const userQueryKeys = createQueryKeys("@user", {
  getUser: { queryKey: null, queryFn: () => getUser() },
  getUserInfo: { queryKey: null, queryFn: getUserInfo },
  getUserVerification: { queryKey: null, queryFn: getUserVerification },
});
