/**
 * Tells staff emails by their ending; a missing email gives false.
 */
export const STAFF_DOMAIN = `@${process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN ?? "zorli.example"}`;

export const isStaffEmail = (email?: string) => email?.endsWith(STAFF_DOMAIN) ?? false;
