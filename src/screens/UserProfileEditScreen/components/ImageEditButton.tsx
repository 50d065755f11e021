/*
 * A small outlined button whose caption and press handler come from the caller.
 */
import { Button } from "@/components/common/design/Button";

type Props = { title: string; onPress: () => void };

export const ImageEditButton = ({ title, onPress }: Props) => (
  <Button size="small" variant="outline" label={title} onPress={onPress} />
);
