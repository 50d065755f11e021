/*
 * Renders a childless view whose size takes up room, filling its parent by default.
 */
import { type DimensionValue, View } from "react-native";

type Props = { width?: DimensionValue; height?: DimensionValue };

/** Keeps a place free. */
export const EmptyBlock = ({ width = "100%", height = "100%" }: Props) => <View style={{ width, height }} />;
