/*
 * Builds the cash store's address: any environment but "prod" gets the test host, and an unset
 * variable falls back to `WEBVIEW_URL`.
 */
import { ENV } from "@/platform/env";

const HOSTS = {
  prod: process.env.EXPO_PUBLIC_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
  others: process.env.EXPO_PUBLIC_TEST_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
};

export const CASH_STORE_URL = `${ENV.ENV === "prod" ? HOSTS.prod : HOSTS.others}/app/tavio-store`;
