/*
 * Lays out the library screen: a navigation bar with a back button and title, the filter chips,
 * and the image grid beneath them. It passes no props to the filter, grid or detail sheet; they
 * work together through the library context, so a provider has to sit above this component.
 * Choosing a filter changes what the grid shows, and pressing a tile selects the image that opens
 * the sheet.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { LibraryImageDetailFullScreenSheet } from "../detail/LibraryImageDetailFullScreenSheet";
import { LibraryImageFilter } from "./LibraryImageFilter";
import { LibraryImageList } from "./LibraryImageList";

/**
 * The sheet stays mounted beside the layout and decides for itself, from the selected image,
 * whether it is open.
 */
export function ChatImageLibraryContainer() {
  const { goBack } = useRootNavigation();
  return (
    <>
      <ScreenLayout bottomInset={false}>
        <TopNavigation
          LeftElement={
            <>
              <ThemedIcon.Pressable
                width={24}
                hitSlop={hitSlop.small}
                accessibilityRole="button"
                accessibilityLabel="뒤로 가기"
                onPress={goBack}
              >
                <ChevronLeft />
              </ThemedIcon.Pressable>
              <Typo accessibilityRole="header" size="lg" weight="semibold" leading="none">
                이미지 보관함
              </Typo>
            </>
          }
        />
        <LibraryImageFilter />
        <LibraryImageList />
      </ScreenLayout>
      <LibraryImageDetailFullScreenSheet />
    </>
  );
}
