import { Badge } from "@/components/common/design/Badge";
import { AdultIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/** Says among the badges of a work's page that it is for adults. */
export const AdultBadge = () => (
  <Badge
    type="outline"
    label="언세이프티"
    leftElement={
      <ThemedIcon color="brand" width={12}>
        <AdultIcon />
      </ThemedIcon>
    }
  />
);
