/*
 * Shows a closable banner whose text comes from a feature flag's JSON payload. The hook parses the
 * payload defensively, compares its id with the ids closed earlier and derives the texts to draw.
 * Closing stores the id on the device, so the same announcement stays hidden after a restart,
 * while one with a new id appears again.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import X from "lucide-react-native/icons/x";
import { StyleSheet } from "react-native";
import Animated, { FadeInDown } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { create } from "zustand";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ServiceErrorAlertState = {
  /**
   * Ids of closed announcements, as strings, because the payload may hold a number.
   */
  blockedIds: string[];
  addBlockedId: (id: string) => void;
  isIdBlocked: (id: string) => boolean;
};

const useServiceErrorAlertStore = create<ServiceErrorAlertState>()(
  typedPersist(
    (set, get) => ({
      blockedIds: [],
      addBlockedId(id) {
        // Closing the same announcement twice leaves one entry. The array is replaced, not changed
        // in place, so that subscribers notice.
        if (!get().isIdBlocked(id)) set({ blockedIds: [...get().blockedIds, id] });
      },
      isIdBlocked: (id) => get().blockedIds.includes(id),
    }),
    { name: STORAGE_KEY.SERVICE_ERROR_ALERT_BLOCKED_IDS },
  ),
);

/** Operators edit it by hand, so any field may be missing or have another type. */
type Payload = { app?: { id?: unknown; label?: unknown; title?: unknown } | null } | null;

/**
 * Numbers, objects and missing values turn into an empty string, which the code below treats as
 * absent.
 */
const toText = (value: unknown) => (typeof value === "string" ? value : "");

function useServiceErrorAlert() {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.SERVICE_ERROR_ALERT);
  const { blockedIds, addBlockedId } = useServiceErrorAlertStore();
  const announcement = jsonParseSafely<Payload>(payload?.value)?.app;
  // A missing, empty or zero id becomes "0", so announcements without an id share one entry:
  // closing one hides the others too. The number 7 and the string "7" are the same id.
  const id = String(announcement?.id || 0);
  const label = toText(announcement?.label);
  const text = toText(announcement?.title);
  // With label "Notice" and title "Login is slow", the label is the heading and the title the
  // description. Without a label, the title moves up to the heading and the description is empty.
  // An empty title hides the banner even if there is a label.
  return {
    isEnabled: enabled && text !== "" && !blockedIds.includes(id),
    title: label || text,
    description: label && text,
    handlePressClose: () => addBlockedId(id),
  };
}

/**
 * Widens the press area on every side: the 24 wide icon reacts over 24 + 8 + 8 = 40.
 */
const CLOSE_HIT_SLOP = 8;

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
  title: { lineHeight: 21 },
  description: { lineHeight: 18 },
});

/** A banner about service outages above all screens. */
export function ServiceErrorAlert() {
  const { isEnabled, title, description, handlePressClose } = useServiceErrorAlert();
  // The bar begins at the screen's top edge, so its padding includes the inset: an inset of 47
  // gives 59.
  const { top } = useSafeAreaInsets();
  // The hook compares with an empty string, so a heading made of spaces is caught here.
  if (!isEnabled || !title.trim()) return null;
  return (
    <Animated.View entering={FadeInDown} style={styles.bar}>
      <HStack bgColor="primary" gap={8} ph={20} pt={top + 12} pb={12} alignItems="flex-start">
        <VStack mt={2}>
          <ThemedIcon color="destructive" width={16}>
            <CircleAlert />
          </ThemedIcon>
        </VStack>
        <VStack flex={1} role="alert">
          <Typo size="sm" weight="medium" fontColor="card" style={styles.title}>
            {title}
          </Typo>
          {description !== "" && (
            <Typo size="xs" weight="medium" fontColor="lineGray3" style={styles.description}>
              {description}
            </Typo>
          )}
        </VStack>
        <VStack.Pressable
          accessibilityRole="button"
          accessibilityLabel="닫기"
          hitSlop={CLOSE_HIT_SLOP}
          onPress={handlePressClose}
        >
          <ThemedIcon color="card" width={24}>
            <X />
          </ThemedIcon>
        </VStack.Pressable>
      </HStack>
    </Animated.View>
  );
}
