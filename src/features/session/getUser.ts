/*
 * Requests the signed-in user, who sits under `data` in the result.
 */
import type { AxiosResponse } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CurrentUser } from "./records";

export const getUser = () => ApiInstance.Auth.get<AxiosResponse<CurrentUser>>("/v2/user");
