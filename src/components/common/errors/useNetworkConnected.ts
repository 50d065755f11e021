/*
 * Checks the connection once on mounting and again on request; the state starts as connected, and
 * retryNetworkCheck also returns its fresh answer directly.
 */
import { useEffect, useState } from "react";
import { isConnected } from "@/platform/network";

export function useNetworkConnected() {
  const [isNetworkConnected, setIsNetworkConnected] = useState(true);

  const retryNetworkCheck = async (): Promise<boolean> => {
    const answer = await isConnected();
    setIsNetworkConnected(answer);
    return answer;
  };

  useEffect(() => {
    void isConnected().then(setIsNetworkConnected);
  }, []);
  return { isNetworkConnected, retryNetworkCheck };
}
