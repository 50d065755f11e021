/*
 * Small grey caption for checkbox samples, with its mode-dependent colour exported for other text
 * to match.
 */
import { Typo } from "@/components/common/design/Typo";

export const getLabelColor = (isDark: boolean) => (isDark ? "#A0A0A0" : "#737373");

export const CaseLabel = ({ label, isDark }: { label: string; isDark: boolean }) => (
  <Typo size="xs" weight="regular" style={{ color: getLabelColor(isDark) }}>
    {label}
  </Typo>
);
