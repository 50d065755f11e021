/*
 * Fixes the label of the add button; the caller supplies loading and press handling.
 */
import { ShortcutCta } from "@/components/shortcuts/ShortcutFormParts";

export const CtaFooter = ({ loading, onPress }: { loading: boolean; onPress: () => void }) => (
  <ShortcutCta label="내 단축어에 담기" loading={loading} onPress={onPress} />
);
