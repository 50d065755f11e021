import type { AxiosResponse } from "axios";
import type { CurrentUser } from "@/features/session/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** The signed-in person, or the one whom `accessToken` is about to sign in. */
export const getUser = ({ accessToken }: { accessToken?: string } = {}) =>
  ApiInstance.Auth.get<AxiosResponse<CurrentUser>>("/v2/user", { accessToken });
