import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { getPartyPicture } from "@/features/partyChat/pictures";
import { CachedImage } from "@/platform/CachedImage";

/** Fills what lies around it, behind everything else there. */
export const PartyBackground = () => (
  <CachedImage
    uri={getPartyPicture("bg", useColors().isDark)}
    resizeMode="cover"
    style={layout.absoluteFill}
  />
);
