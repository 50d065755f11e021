/*
 * Renders the hook with a prepared cache and a fixed clock, and checks the flags for valid,
 * expired, incomplete and unloaded verifications. Only the properties named in a case are
 * compared.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { UserVerification } from "./records";
import { useAdultVerificationStatus, userQueryKeys } from "./verification";

/**
 * Issued on a leap day: a year later there is no 29 February, so dayjs ends the validity on 28
 * February 2025 at 12:00.
 */
const VERIFIED: UserVerification = {
  adult: "verified",
  passTypes: ["safety"],
  issuedAt: "2024-02-29T12:00:00+09:00",
};

beforeAll(() => {
  // One second before that end. A record issued on 28 February 2024 at 11:59:59 ends exactly now
  // and no longer counts, as the comparison is strict.
  jest.useFakeTimers({ now: new Date("2025-02-28T11:59:59+09:00") });
  // Without a signed-in user the hook would ignore the prepared record.
  useCurrentUserStore.getState().setCurrentUser({ id: "user-jiu", zorliUid: "jiu" });
});

test.each<[string, UserVerification | undefined, Partial<ReturnType<typeof useAdultVerificationStatus>>]>([
  [
    "one second before it expires",
    VERIFIED,
    { isAdultVerified: true, adultVerifiedDate: "2024년 02월 29일" },
  ],
  ["when it expires", { ...VERIFIED, issuedAt: "2024-02-28T11:59:59+09:00" }, { isAdultVerified: false }],
  ["of another type", { ...VERIFIED, passTypes: ["megatalk"] }, { isAdultVerified: false }],
  ["that has expired", { ...VERIFIED, adult: "expired" }, { isAdultVerified: false, isAdultExpired: true }],
  [
    "that was never completed",
    { adult: "unverified" },
    { isKnown: true, isAdultVerified: false, isAdultUnverified: true },
  ],
  [
    "that hasn't loaded",
    undefined,
    { isKnown: false, isAdultVerified: false, isAdultUnverified: false, isAdultExpired: false },
  ],
])("a verification %s", (_name, verification, expected) => {
  // With an endless `staleTime` the prepared record isn't fetched again on mounting.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  // Setting undefined stores nothing, so the last case starts with an empty cache.
  client.setQueryData(userQueryKeys.getUserVerification.queryKey, verification);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  expect(renderHook(useAdultVerificationStatus, { wrapper }).result.current).toMatchObject(expected);
});
