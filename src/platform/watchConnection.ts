import { addNetworkStateListener, getNetworkStateAsync } from "expo-network";

type Listener = (isConnected: boolean) => void;

/** Calls back with what holds now and after each change, until the returned function is called. */
export function watchConnection(listener: Listener): () => void {
  getNetworkStateAsync().then(
    ({ isConnected }) => listener(isConnected !== false),
    () => {},
  );
  const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected !== false));
  return () => subscription.remove();
}
