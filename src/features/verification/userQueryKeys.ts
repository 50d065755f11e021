import { getUser } from "@/features/session/getUser";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getUserInfo } from "./getUserInfo";
import { getUserVerification } from "./getUserVerification";

export const userQueryKeys = createQueryKeys("@user", {
  getUser: { queryKey: null, queryFn: () => getUser() },
  getUserInfo: { queryKey: null, queryFn: getUserInfo },
  getUserVerification: { queryKey: null, queryFn: getUserVerification },
});
