export type TintedImageProps = { uri: string; size: number; color: string; onLoad: () => void };
