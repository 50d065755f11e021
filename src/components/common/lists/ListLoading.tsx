/*
 * Shows a loading animation, but only for loads that take longer than a moment.
 */
import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { loadingGif } from "@/assets/gifs/loadingGif";
import { VStack } from "@/components/common/design/stacks/VStack";

export const PebbitLoadingIndicator = ({ size = 40 }: { size?: number }) => (
  <View accessibilityRole="progressbar" accessibilityLabel="불러오는 중">
    <Image source={loadingGif} style={{ width: size, height: size }} />
  </View>
);

/**
 * A load that ends after 300 ms shows nothing; one of 900 ms shows the indicator for the last 500.
 */
const DELAY_MS = 400;

/** True after a short delay: most loads finish sooner, and an indicator would only flicker. */
export function useIsDelayed(): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    // The third argument is what `setIsLate` gets. Clearing the timer on unmount drops a late
    // update.
    const timer = setTimeout(setIsLate, DELAY_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}

export const ListLoading = () => {
  const isLate = useIsDelayed();
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" pv={40}>
      {isLate && <PebbitLoadingIndicator />}
    </VStack>
  );
};
