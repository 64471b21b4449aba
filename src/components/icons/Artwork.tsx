import { Drawn, type DrawnProps } from './Drawn';
import { pictures } from './pictures';

export type ArtworkName = keyof typeof pictures;

/** Names of the pictures that ship with the app, for `<Artwork name={IMAGES.T_LOGO} />`. */
export const IMAGES = Object.fromEntries(Object.keys(pictures).map((name) => [name, name])) as {
  [Name in ArtworkName]: Name;
};

type ArtworkProps = Omit<DrawnProps, 'picture'> & { name: ArtworkName };

/** A picture that ships with the app. */
export const Artwork = ({ name, ...rest }: ArtworkProps) => <Drawn picture={pictures[name]} {...rest} />;
