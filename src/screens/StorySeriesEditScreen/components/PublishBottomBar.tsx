/*
 * Adapts the shared confirm bar to publishing by fixing its label and mapping the primary press to
 * confirm.
 */
import { ConfirmBar } from "@/components/series/builderParts";

type Props = {
  primaryActive: boolean;
  isBusy: boolean;
  onPressCancel: () => void;
  onPressPrimary: () => void;
};

export const PublishBottomBar = ({ primaryActive, isBusy, onPressCancel, onPressPrimary }: Props) => (
  <ConfirmBar
    label="발행"
    isActive={primaryActive}
    isBusy={isBusy}
    onPressCancel={onPressCancel}
    onPressConfirm={onPressPrimary}
  />
);
