/*
 * Draws the round button that opens a shortcut's context menu, and provides the flow for reporting
 * a shortcut. The button gets its menu items from the caller. The report hook returns a function
 * that takes an id and opens a sheet of reasons. Choosing one sends the report, closes the sheet
 * and then shows the outcome as a toast.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { showToast } from "@/components/common/design/toast/showToast";
import { type ContextMenuItem, ContextMenuTrigger } from "@/components/common/menus/showContextMenu";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import { reportShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutReportType } from "@/features/shortcuts/records";
import { getErrorUserMessage } from "@/services/http/errors";

/**
 * `items` is a list of groups, and `bottomInset` is the space at the bottom of the screen that the
 * menu is told to leave free.
 */
type ShortcutMenuButtonProps = { name: string; items: ContextMenuItem[][]; bottomInset: number };

const styles = StyleSheet.create({
  button: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

/**
 * The 28-point circle has a hit slop of 8 on every side, so it reacts to touches within 44 by 44
 * points.
 */
export function ShortcutMenuButton({ name, items, bottomInset }: ShortcutMenuButtonProps) {
  const { colors } = useColors();
  return (
    <ContextMenuTrigger menu={{ items, side: "bottom", align: "end", screenInsets: { bottom: bottomInset } }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`/${name} 더보기`}
        hitSlop={8}
        style={({ pressed }) => [styles.button, pressed && { backgroundColor: colors.border }]}
      >
        <Ellipsis width={16} height={16} color={colors.lineGray2} />
      </Pressable>
    </ContextMenuTrigger>
  );
}

/**
 * `value` is what goes to the server and `desc` is what the user reads, so the texts can change
 * without affecting the request.
 */
const REASONS: { value: ShortcutReportType; desc: string }[] = [
  { value: "malicious", desc: "악의적인 의도를 포함하고 있어요" },
  { value: "sexual", desc: "성적인 내용이 있어요" },
  { value: "violence", desc: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", desc: "잘못된 정보가 있어요" },
];

type ShortcutReportBottomSheetProps = { onSubmit: (reportType: ShortcutReportType) => void };

const ShortcutReportBottomSheet = ({ onSubmit }: ShortcutReportBottomSheetProps) => (
  <SimpleReportBottomSheet
    title="단축어 신고"
    types={REASONS}
    bgColor="background"
    onPressReport={({ value }) => onSubmit(value)}
  />
);

/** Sends a report; the toast waits until the sheet has closed. */
export function useReportShortcut() {
  const { show, hide } = useCustomScreenTrueSheet();
  return (id: string) =>
    show({
      Component: (
        <ShortcutReportBottomSheet
          onSubmit={async (reportType) => {
            // The request starts before the sheet closes, so both run at the same time. Both
            // outcomes are turned into a message here, so a failed request doesn't reject and an
            // empty error text falls back to the general one.
            const message = reportShortcutCommand({ id, reportType }).then(
              () => "신고가 제출되었어요",
              (error) => getErrorUserMessage(error) || "신고를 제출하지 못했어요",
            );
            // Waiting here keeps the toast from appearing while the sheet is still closing.
            await hide();
            // If the request is slower than the sheet, the toast waits for its answer too.
            showToast({ title: await message });
          }}
        />
      ),
    });
}
