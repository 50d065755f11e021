import { type ReactNode, useEffect, useState } from "react";
import { lazyComponent } from "@/components/common/errors/lazyScreen";
import { useCheckGuestPreference } from "./useCheckGuestPreference";

const GuestUserPreferenceSheet = lazyComponent(() => import("./GuestUserPreferenceSheet"));

/** Asks guests on the home once for their preference. The sheet is loaded on demand. */
export function GuestUserPreferenceProvider({ children }: { children: ReactNode }) {
  const { visible } = useCheckGuestPreference();
  const [isNeeded, setIsNeeded] = useState(visible);
  useEffect(() => {
    if (visible) setIsNeeded(true);
  }, [visible]);
  return (
    <>
      {children}
      {isNeeded && <GuestUserPreferenceSheet />}
    </>
  );
}
