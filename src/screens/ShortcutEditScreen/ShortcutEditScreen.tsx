import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ShortcutEditSkeleton, useLeaveWithoutRecord } from "@/components/shortcuts/ShortcutFormParts";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ShortcutEditForm } from "./components/ShortcutEditForm";
import { useShortcutCommand } from "./useShortcutCommand";

/** Writes a new shortcut, or changes one of the reader's own. */
export default function ShortcutEditScreen() {
  const { id, source } = useRootRoute<"ShortcutEditScreen">().params ?? {};
  const query = useShortcutCommand(id);
  useLeaveWithoutRecord(query);

  if (id && !query.data) {
    return (
      <KeyboardScreenLayout>
        <TopNavigation back divider title="단축어 수정" />
        <ShortcutEditSkeleton />
      </KeyboardScreenLayout>
    );
  }
  return <ShortcutEditForm id={id} initialData={query.data} source={source} />;
}
