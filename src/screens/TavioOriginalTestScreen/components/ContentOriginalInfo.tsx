/*
 * Shows, for one work, the status derived from its visibility and original record, followed by the
 * record's own fields as small badges. Without a record the status badge remains and a short text
 * takes the place of the fields.
 */
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { getContentItemTavioOriginalStatus } from "@/features/myContent/originals/originalRules";
import type { MyContentItem } from "@/features/myContent/records";

type FieldProps = { label: string; value: boolean | string; highlight: boolean };

const FieldBadge = ({ label, value, highlight }: FieldProps) => (
  <HStack ph={6} pv={2} gap={4} borderRadius={4} bgColor={highlight ? "yellow" : "secondary"}>
    <Typo size="2xs" fontColor={highlight ? "primary" : "lineGray3"}>{`${label}:`}</Typo>
    <Typo size="2xs" weight="bold" fontColor={highlight ? "primary" : "lineGray2"}>
      {String(value)}
    </Typo>
  </HStack>
);

/**
 * The order of the badges follows the object literal below, with submissionStatus last.
 */
function getFields({ original }: MyContentItem): FieldProps[] {
  if (!original) return [];
  const { isOriginal, canSubmit = false, isBlocked, isEditBlocked, submissionStatus } = original;
  // Undefined flags disappear and false ones stay unhighlighted. canSubmit becomes false when
  // missing, so a record of just isOriginal true gives two badges: isOriginal highlighted and
  // canSubmit plain.
  const flags = Object.entries({ isOriginal, canSubmit, isBlocked, isEditBlocked }).flatMap(
    ([label, value]) => (value === undefined ? [] : [{ label, value, highlight: value }]),
  );
  return submissionStatus
    ? [...flags, { label: "submissionStatus", value: submissionStatus, highlight: true }]
    : flags;
}

export const ContentOriginalInfo = ({ content }: { content: MyContentItem }) => (
  <HStack flexWrap="wrap" gap={6} p={8} borderRadius={8} bgColor="muted" alignItems="center">
    <Badge
      size="medium"
      type="primary"
      label={getContentItemTavioOriginalStatus(content.visibility, content.original)}
    />
    {getFields(content).map((field) => (
      <FieldBadge key={field.label} {...field} />
    ))}
    {!content.original && (
      <Typo size="2xs" fontColor="lineGray3">
        original: undefined
      </Typo>
    )}
  </HStack>
);
