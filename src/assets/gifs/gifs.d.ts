/**
 * Types .gif imports as the numbers React Native uses for bundled assets.
 */
declare module "*.gif" {
  const source: number;
  export default source;
}
