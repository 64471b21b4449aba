/**
 * Lets TypeScript accept imported font and PNG files as values.
 */
declare module '*.ttf' {
  const file: string | number | { uri: string };
  export default file;
}
declare module '*.png' {
  const file: number;
  export default file;
}
