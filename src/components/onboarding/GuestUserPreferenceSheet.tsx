import { useEffect, useEffectEvent, useRef } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { createSheetHost } from "@/components/common/sheets/core/openSheet";
import { SheetContent } from "@/components/common/sheets/SheetContent";
import { GuestPreferenceQuestion } from "@/components/onboarding/GuestPreferenceQuestion";
import type { TargetPreference } from "@/features/home/targetPreference";
import { useCheckGuestPreference } from "./useCheckGuestPreference";

const host = createSheetHost();
const CORNER = 16;

/** Stands as long as the question is open; only an answer closes it. */
export default function GuestUserPreferenceSheet() {
  const { visible } = useCheckGuestPreference();
  const { colors } = useColors();
  const selected = useRef<TargetPreference>(undefined);

  const present = useEffectEvent(() =>
    host.show({
      content: (
        <SheetContent>
          <GuestPreferenceQuestion
            initialTarget={selected.current}
            onSelect={(target) => {
              selected.current = target;
            }}
          />
        </SheetContent>
      ),
      label: "어떤 콘텐츠를 추천해드릴까요?",
      backdropOpacity: 0.5,
      isDismissible: false,
      style: {
        borderTopLeftRadius: CORNER,
        borderTopRightRadius: CORNER,
        backgroundColor: colors.card,
      },
    }),
  );
  useEffect(() => {
    if (!visible) return;
    const sheet = present();
    return () => void sheet.close({ reason: "hidden" });
  }, [visible]);
  return null;
}
