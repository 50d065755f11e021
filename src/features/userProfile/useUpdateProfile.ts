/*
 * Hands out the same function on each render, so effects may depend on it.
 */
import { reloadMyProfile } from "./reloadMyProfile";

export const useUpdateProfile = () => reloadMyProfile;
