/*
 * Draws the keyword categories as a column of tabs and reports the key of the one pressed. It
 * keeps no choice itself, so the highlight moves only when the parent passes a new
 * activeCategoryKey.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { PreferenceCategory } from "@/features/storyTaste/records";

type Props = {
  categories: PreferenceCategory[];
  activeCategoryKey: string;
  /**
   * Also called when the active tab is pressed again, so it has to accept the key that is already
   * current.
   */
  onChange: (key: string) => void;
};

export function ContentPreferenceCategoryMenu({ categories, activeCategoryKey, onChange }: Props) {
  const { colors } = useColors();
  return (
    <VStack role="tablist" aria-label="키워드 종류" width={92}>
      {categories.map(({ key, label }) => {
        // Keys are compared strictly, and a key that fits no category leaves all tabs unselected.
        const isActive = key === activeCategoryKey;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(key)}
            style={{
              height: 48,
              justifyContent: "center",
              paddingHorizontal: 16,
              backgroundColor: isActive ? colors.accent : undefined,
            }}
          >
            <Typo
              size="sm"
              weight={isActive ? "semibold" : "medium"}
              fontColor={isActive ? "accentForeground" : "foreground"}
              numberOfLines={1}
            >
              {label}
            </Typo>
          </Pressable>
        );
      })}
    </VStack>
  );
}
