import { createAds, type Ad } from './data/ads';
import { randomSource } from './data/random';
import { createNotifications, type Notification } from './data/notifications';
import { createUsers, type User } from './data/users';

export type Settings = {
  /** Number of ads on the market. */
  ads: number;
  appSecret: string;
  /** Password of the three demo accounts. */
  demoPassword: string;
  /** Folder of the web build; none serves the requests alone. */
  webDir: string | null;
};

export type DealerModel = {
  DealerModelId: number;
  UserID: number;
  MakeID: number;
  ModelID: number;
  EncryptedName: string;
};
export type WantedCar = {
  BiddingCarID: number;
  UserID: number;
  MakeID: number;
  ModelID: number;
  StartYear: number;
  EndYear: number;
};
export type Interest = {
  ID: number;
  PostID: number;
  FirstName: string;
  PhoneNumber: string;
  Note: string;
  CreatedOn: string;
};

/** Everything that requests read and change. It lives as long as the process. */
export type World = {
  settings: Settings;
  users: Map<number, User>;
  ads: Map<number, Ad>;
  /** Marked ads of each user, the latest last. */
  favourites: Map<number, Set<number>>;
  notifications: Notification[];
  /** Models that a dealership sells, and cars that a company wants to buy. */
  dealerModels: DealerModel[];
  wantedCars: WantedCar[];
  /** Buyers who asked about an ad. */
  interests: Interest[];
  nextID: () => number;
};

export function createWorld(settings: Settings): World {
  const random = randomSource(20240607);
  const users = createUsers(random, settings.demoPassword);
  const ads = createAds(random, users, settings.ads);
  let lastID = 1_000_000;
  return {
    settings,
    users: new Map(users.map((user) => [user.UserID, user])),
    ads: new Map(ads.map((ad) => [ad.PostID, ad])),
    favourites: new Map(),
    notifications: createNotifications(users, ads),
    dealerModels: [],
    wantedCars: [],
    interests: [],
    nextID: () => ++lastID,
  };
}

export function favouritesOf(world: World, userID: number): Set<number> {
  let marks = world.favourites.get(userID);
  if (!marks) world.favourites.set(userID, (marks = new Set()));
  return marks;
}
