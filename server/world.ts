import { createAds, type Ad } from './data/ads';
import type { Application } from './data/applications';
import type { Appointment } from './data/appointments';
import type { ServiceAppointment } from './data/serviceCentre';
import type { Bidding } from './data/biddings';
import { addDemoContent } from './data/demo';
import type { Inspection } from './data/inspections';
import { randomSource } from './data/random';
import { createNotifications, type Notification } from './data/notifications';
import { createUsers, type User } from './data/users';

export type Settings = {
  /** Number of ads on the market. */
  ads: number;
  appSecret: string;
  /** How long a new ad waits for its approval. */
  approvalSeconds: number;
  /** Password of the three demo accounts. */
  demoPassword: string;
  /** Folder of the web build; null serves the API only. */
  webDir: string | null;
};

type DealerModel = {
  DealerModelId: number;
  UserID: number;
  MakeID: number;
  ModelID: number;
  EncryptedName: string;
};
type WantedCar = {
  BiddingCarID: number;
  UserID: number;
  MakeID: number;
  ModelID: number;
  StartYear: number;
  EndYear: number;
};
type Interest = {
  ID: number;
  PostID: number;
  FirstName: string;
  PhoneNumber: string;
  Note: string;
  CreatedOn: string;
};

export type GarageCar = {
  UserID: number;
  GarageID: number;
  CarTitle: string;
  MakeID: number;
  MakeName: string;
  MakeArabicName: string;
  ModelID: number;
  ModelCode: string;
  ModelArabicCode: string;
  Year: number;
  GroupName: string | null;
  FuelTypeID: number;
  FuelTypeName: string;
  SeriesID: number;
  MVSeriesID: number;
  /** Several catalogue series fit; the user picks one before body parts. */
  IsMultipleMirvelSeries: boolean;
  ZorvikSeriesID: number;
  IsShowGarage: boolean;
  ImgURL: string;
  ReportVin: string;
  Mileage: number;
  MileageUnitTypeID: number;
  RegistrationNumber: string;
  PlateNumberCode: string;
  PlateNumber: string;
  LicenseAnnualFee: number;
  OwnerShipFee: number;
};
export type CartItem = {
  CartItemID: number;
  UserID: number;
  PartID: string;
  PartTypeID: number;
  PartName: string;
  PartNameAr: string;
  PartDescription: string;
  PartDescriptionAr: string;
  Condition: string;
  ConditionAr: string;
  ImgUrl: string;
  UnitPrice: number;
  PurchasedQuantity: number;
  Manufacturer: string;
  GarageID: number | null;
  /** Conflicts with the cart's other items: held until the cart is cleared. */
  isHeld?: boolean;
};
/** The car that a part was ordered for, as it was then. */
type OrderedFor = Pick<GarageCar, 'Year' | 'MakeName' | 'MakeArabicName' | 'ModelCode' | 'ModelArabicCode'>;
export type Order = {
  PurchaseOrderID: number;
  UserID: number;
  items: (CartItem & { car?: OrderedFor })[];
};

/** A car that its owner asked the marketplace to sell, with the fields of the request. */
type SellRequest = {
  SellRequestID: number;
  UserID: number;
  Vin: string;
  CreatedOn: string;
  [field: string]: unknown;
};

/** Everything that requests read and change. It lives as long as the process. */
export type World = {
  settings: Settings;
  users: Map<number, User>;
  ads: Map<number, Ad>;
  /** Each user's favourite ads, the latest last. */
  favourites: Map<number, Set<number>>;
  notifications: Notification[];
  /** Models that a dealership sells, and cars that a company wants to buy. */
  dealerModels: DealerModel[];
  wantedCars: WantedCar[];
  /** Buyers who asked about an ad. */
  interests: Interest[];
  sellRequests: SellRequest[];
  /** For finance and insurance. */
  applications: Application[];
  inspections: Inspection[];
  biddings: Bidding[];
  /** Cars that were never registered, with the data of their makers. */
  newCars: Ad[];
  appointments: Appointment[];
  serviceAppointments: ServiceAppointment[];
  garage: GarageCar[];
  cart: CartItem[];
  orders: Order[];
  /** Uploaded files by their stored name. */
  uploads: Map<string, { type: string; data: Buffer }>;
  nextID: () => number;
};

export function createWorld(settings: Settings): World {
  const random = randomSource(20240607);
  const users = createUsers(random, settings.demoPassword);
  const ads = createAds(random, users, settings.ads);
  let lastID = 1_000_000;
  const world: World = {
    settings,
    users: new Map(users.map((user) => [user.UserID, user])),
    ads: new Map(ads.map((ad) => [ad.PostID, ad])),
    favourites: new Map(),
    notifications: createNotifications(users, ads),
    dealerModels: [],
    wantedCars: [],
    interests: [],
    sellRequests: [],
    applications: [],
    inspections: [],
    biddings: [],
    newCars: [],
    appointments: [],
    serviceAppointments: [],
    garage: [],
    cart: [],
    orders: [],
    uploads: new Map(),
    nextID: () => ++lastID,
  };
  addDemoContent(world);
  return world;
}

export function favouritesOf(world: World, userID: number): Set<number> {
  let marks = world.favourites.get(userID);
  if (!marks) world.favourites.set(userID, (marks = new Set()));
  return marks;
}
