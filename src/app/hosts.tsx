/*
 * Mounts what stands around the screens: the sheet providers, the store and the developer loggers.
 * The code of the store and the loggers is fetched on demand. The loggers leave that to lazy and
 * Suspense, while the store does it by hand, so that a failed load can be caught, shown as a toast
 * and tried again.
 */
import {
  type ComponentType,
  lazy,
  type ReactNode,
  Suspense,
  useEffect,
  useEffectEvent,
  useState,
} from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  getSnackBottomSheetRef,
  SnackBottomSheetHost,
} from "@/components/common/sheets/showSnackBottomSheet";
import { VelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { useIapStore } from "@/features/wallet/shop";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { useApiLoggerStore } from "@/services/http/apiLogger";

export function SheetHosts({ children }: { children: ReactNode }) {
  // The snack sheet's host is handed a shared ref and stands beside the providers, not inside
  // them.
  return (
    <>
      <VelvikBottomSheet.Provider>
        <CustomScreenTrueSheet.Provider>{children}</CustomScreenTrueSheet.Provider>
      </VelvikBottomSheet.Provider>
      <SnackBottomSheetHost ref={getSnackBottomSheetRef()} />
    </>
  );
}

/** Loads the store's code when it is first opened. */
export function StoreHost() {
  // A purchase in progress counts as open too, so the code is loaded even if the sheet itself
  // isn't visible.
  const isOpen = useIapStore((state) => state.iapSheetVisible || state.isProcessing);
  const [Store, setStore] = useState<ComponentType>();
  const { handleErrorWithToast } = useApiErrorHandler();

  // As an effect event it sees the latest handleErrorWithToast without being a dependency, so a
  // new identity of that function starts no second load.
  const load = useEffectEvent(async () => {
    try {
      const { default: Loaded } = await import("@/components/store/Store");
      // The arrow function is needed: a state setter calls any function it gets, so
      // setStore(Loaded) would run the component as an updater.
      setStore(() => Loaded);
    } catch (error) {
      // Closing the sheet lets the next press load it again.
      useIapStore.getState().setIapSheetVisible(false);
      handleErrorWithToast(error);
    }
  });
  // After a failure Store is still undefined and nothing here changes by itself. isOpen has to
  // turn false and then true again for another attempt.
  useEffect(() => {
    if (isOpen && !Store) void load();
  }, [isOpen, Store]);

  return Store ? <Store /> : null;
}

const EventLogger = lazy(() => import("@/components/devTools/EventLoggerNavigation"));
const ApiLogger = lazy(() => import("@/components/devTools/ApiLoggerNavigation"));

/** Developer panels below the app. */
export function LoggerHost() {
  const isLoggingEvents = useEventLoggerStore((state) => state.isEnabled);
  const isLoggingRequests = useApiLoggerStore((state) => state.isEnabled);
  return (
    <Suspense>
      {isLoggingEvents && <EventLogger />}
      {isLoggingRequests && <ApiLogger />}
    </Suspense>
  );
}
