import { isSignInPage } from "@/services/links/signInPages";
import { createWebViewKit } from "./createWebViewKit";

/** For the sign-in pages, which may open and end the session. */
export const authKit = createWebViewKit(isSignInPage);
