import { getNetworkStateAsync } from "expo-network";

/** False also when the device can't tell. */
export async function isConnected(): Promise<boolean> {
  try {
    return (await getNetworkStateAsync()).isConnected === true;
  } catch {
    return false;
  }
}
