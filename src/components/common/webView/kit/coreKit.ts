import { isMakersPage } from "@/services/links/isMakersPage";
import { createWebViewKit } from "./createWebViewKit";

/** For pages that act inside a guest's or a user's session. */
export const coreKit = createWebViewKit(isMakersPage);
