/** The page declares the typeface itself, so that it arrives together with the code. */
export const installFonts = () => Promise.resolve();
