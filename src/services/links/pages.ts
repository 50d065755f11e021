import { ENV } from "@/platform/env";

export const POLICY_LINKS = {
  MARKETING: `${ENV.SSO_WEBVIEW_URL}/policy/marketing`,
  PRIVACY_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/privacy`,
  SERVICE_TERMS: `${ENV.SSO_WEBVIEW_URL}/policy/service`,
  YOUTH_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/youth`,
} as const;

const helpCentre = `${ENV.WEBVIEW_URL}/help`;

/** Who sends marketing pushes, in receipts. */
export const COMPANY_NAME = "주식회사 타비오";

export const COMPANY_LINKS = {
  COMPANY_INTRODUCTION: `${ENV.WEBVIEW_URL}/company`,
  CUSTOMER_CENTER: helpCentre,
  OPERATION_POLICY: `${helpCentre}/oppolicy`,
} as const;

const community = (name: string) => `${ENV.WEBVIEW_URL}/community/${name}`;

export const COMMUNITY_LINKS = {
  DISCORD: community("discord"),
  INSTAGRAM: community("instagram"),
  TIKTOK: community("tiktok"),
  X: community("x"),
  YOUTUBE: community("youtube"),
} as const;

export const CHARACTER_WEBVIEW_URL = ENV.WEBVIEW_URL;
