import { addNetworkStateListener, getNetworkStateAsync } from "expo-network";

/** Returns false if the state is unknown. */
export async function isConnected(): Promise<boolean> {
  try {
    return (await getNetworkStateAsync()).isConnected === true;
  } catch {
    return false;
  }
}

type Listener = (isConnected: boolean) => void;

/** Reports the current state and each change, until the returned function is called. */
export function watchConnection(listener: Listener): () => void {
  getNetworkStateAsync().then(
    ({ isConnected }) => listener(isConnected !== false),
    () => {},
  );
  const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected !== false));
  return () => subscription.remove();
}
