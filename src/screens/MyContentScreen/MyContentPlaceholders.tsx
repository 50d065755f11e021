/*
 * Provides what the works and drafts lists show in place of rows: an invitation to create a first
 * work, and grey bones while loading. The skeleton copies the shape of a row, with a cover, text
 * lines and a menu button, so that the layout shifts little when real rows arrive.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { Bone } from "@/components/story/CardSkeletons";
import { MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE } from "@/features/myContent/images";

/**
 * Grows to fill its container, which keeps the message centred vertically. Creating is left to the
 * caller through onPressCreate.
 */
export const MyContentListEmptyComponent = ({ onPressCreate }: { onPressCreate: () => void }) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20} pv={40}>
    <Image uri={MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE} width={75} height={68} />
    <VStack gap={4} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        나만의 작품을 만들어 보세요
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray2" textAlign="center">
        {"내가 만든 작품을\n자유롭게 플레이할 수 있어요"}
      </Typo>
    </VStack>
    <Chip
      label="작품 만들기"
      variant="primary"
      leftElement={<ThemedIcon icon={Plus} size={18} color="primaryForeground" />}
      onPress={onPressCreate}
    />
  </VStack>
);

/**
 * Numbers 0 to 9, used only as keys for ten identical rows.
 */
const ROWS = Array.from({ length: 10 }, (_, index) => index);
/**
 * Widths of the three count bones. They serve as React keys too, so no two may be equal.
 */
const COUNTS = [42, 54, 56];

/**
 * A row is 98 high, 74 for the cover plus 12 of padding above and below, so ten rows take 980. On
 * a shorter screen overflow hidden cuts off the rest, and since this is a plain View it doesn't
 * scroll.
 */
const styles = StyleSheet.create({
  list: { flex: 1, overflow: "hidden", paddingHorizontal: 16 },
  row: { flexDirection: "row", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 8 },
  counts: { flexDirection: "row", gap: 8 },
});

export const MyContentSkeletonList = () => (
  <View accessibilityLabel="불러오는 중" style={styles.list}>
    {ROWS.map((row) => (
      <View key={row} style={styles.row}>
        <Bone width={74} height={74} radius={8} />
        <View style={styles.texts}>
          <Bone width={40} height={21} radius={4} />
          <Bone width={200} height={16} radius={4} />
          <View style={styles.counts}>
            {COUNTS.map((width) => (
              <Bone key={width} width={width} height={16} radius={4} />
            ))}
          </View>
        </View>
        <Bone width={24} height={24} radius={4} />
      </View>
    ))}
  </View>
);
