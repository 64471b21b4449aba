/*
 * Defines the sell packages and which of them a role may see. Each card holds its look and the key
 * of its feature list, so the components read these from the card. The screen first narrows the
 * cards with cardsFor and then passes the result to shownCard, which falls back to the first card
 * left: a dealership with 1 selected gets card 3.
 */
import { IMAGES, type ArtworkName } from '@/components/icons';
import { COLORS, ROLE_IDS } from '@/data/constants';
import type { StringKey } from '@/data/strings';

/** 1: free with photos, 3: from an inspection report, 2: sold by the marketplace. */
export type PackageID = 1 | 2 | 3;

export type PackageFeature = { FeatureName?: string; FeatureArabicName?: string };
type FeatureList = 'EcoPackageFeatures' | 'GradixPackageFeatures' | 'ProPackageFeatures';
/**
 * Every list is optional, so a reader needs a fallback, as the tab has with its empty array.
 */
export type SellMeta = { [List in FeatureList]?: PackageFeature[] };

export type PackageCard = {
  id: PackageID;
  picture: ArtworkName;
  label: StringKey;
  labelColor: string;
  /**
   * Border of the card while it is selected.
   */
  accent: string;
  /**
   * Fill of the circle behind each check mark.
   */
  badge: string;
  /**
   * Colour of the check mark itself.
   */
  mark: string;
  button: 'main' | 'secondary';
  features: FeatureList;
};

/**
 * The array order is the order on screen: 1, 3, 2.
 */
const PACKAGE_CARDS: PackageCard[] = [
  {
    id: 1,
    picture: IMAGES.AI_4,
    label: 'FREE_TEXT',
    labelColor: COLORS.AI_COLOR,
    accent: COLORS.AI_COLOR,
    badge: COLORS.AI_COLOR_LIGHT,
    mark: COLORS.AI_COLOR,
    button: 'main',
    features: 'EcoPackageFeatures',
  },
  {
    id: 3,
    picture: IMAGES.GRADIX_4,
    label: 'GRADIX_TEXT',
    labelColor: COLORS.GRAY_33,
    accent: COLORS.GRAY,
    badge: COLORS.LINE_LIGHT,
    mark: COLORS.GRAY,
    button: 'main',
    features: 'GradixPackageFeatures',
  },
  {
    id: 2,
    picture: IMAGES.PRO_4,
    label: 'PRO_TEXT',
    labelColor: COLORS.RED,
    accent: COLORS.RED,
    badge: COLORS.PRIMARY_LIGHT,
    mark: COLORS.PRIMARY,
    button: 'secondary',
    features: 'ProPackageFeatures',
  },
];

/** A dealership lists from reports alone. */
export const cardsFor = (role: unknown) =>
  Number(role) === ROLE_IDS.DEALERSHIP ? PACKAGE_CARDS.filter(({ id }) => id === 3) : PACKAGE_CARDS;

/** The package whose panel is shown; the remembered one may not be among the user's. */
export const shownCard = (cards: PackageCard[], selected: PackageID) =>
  cards.find(({ id }) => id === selected) ?? cards[0];
