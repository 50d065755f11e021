/*
 * Asks for tracking permission once per mount and ignores a failed request.
 */
import { useEffect } from "react";
import { requestTrackingPermission } from "@/platform/trackingPermission";

export function useTrackingPermission() {
  useEffect(() => {
    requestTrackingPermission().catch(() => {});
  }, []);
}
