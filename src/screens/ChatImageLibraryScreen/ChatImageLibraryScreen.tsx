/*
 * Puts the image library screen together: a header, a row of filter chips, the image list and the
 * full-screen viewer. The provider wraps them all, so a pressed chip changes the selected filter
 * in the context and the list and viewer follow without props.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ChatImageLibraryProvider, useChatImageLibraryContext } from "./ChatImageLibraryProvider";
import { LibraryImageDetailFullScreenSheet } from "./LibraryImageDetailFullScreenSheet";
import { LibraryImageList } from "./LibraryImageList";

/**
 * Passed as contentContainerStyle, so the padding scrolls along with the chips instead of clipping
 * them at the screen edge.
 */
const styles = StyleSheet.create({ chips: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 } });

/**
 * The id serves as the React key and alone decides which chip is highlighted, so ids must be
 * unique across the whole list. A press sends type and id, since the provider matches on both.
 */
function LibraryImageFilter() {
  const { filter, onPressFilter } = useChatImageLibraryContext();
  return (
    <VStack borderBottomWidth={1} borderBottomColor="border">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {filter.list.map(({ id, name, type }) => (
          <Chip
            key={id}
            label={name}
            variant={id === filter.selected.id ? "brand" : "outline"}
            aria-pressed={id === filter.selected.id}
            onPress={() => onPressFilter(type, id)}
          />
        ))}
      </ScrollView>
    </VStack>
  );
}

/**
 * The viewer is a sibling of the layout, not a child, and stays rendered all the time; the
 * selected image in the context decides whether it is open.
 */
function ChatImageLibraryContainer() {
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

/** The images of a chat's story or character: collected, locked and generated ones. */
export default function ChatImageLibraryScreen() {
  // The provider has to sit above the container, because the chips and the viewer read its context
  // through a hook that requires one.
  return (
    <ChatImageLibraryProvider>
      <ChatImageLibraryContainer />
    </ChatImageLibraryProvider>
  );
}
