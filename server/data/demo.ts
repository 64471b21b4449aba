/*
 * Fills an already populated world with content for the demo accounts 1, 2 and 3. It first creates
 * their own ads and picks favourites from the ads that were there before, then adds wanted cars,
 * orders, inspections, appointments, biddings, packages and finance requests. The world is changed
 * in place. Users and general ads must exist before the call, and the requests at the end depend
 * on the ads made at the start.
 */
import type { Order, World } from '../world';
import { AD_STATUS, createAd } from './ads';
import { addBiddings } from './biddings';
import { makeOf, modelOfId } from './catalogue';
import { addAppointments } from './appointments';
import { addInspections } from './inspections';
import { addServiceAppointments } from './serviceCentre';
import { families, PARTS } from './parts';
import { randomSource } from './random';
import { ROLE } from './users';

/** [model, status, shown to buyers] of the ads that a demo account keeps. */
type OwnAd = [modelID: number, status: number, active: boolean];
const { approved, pending, declined, draft, deleted } = AD_STATUS;
/**
 * Keyed by user ID. The model numbers are ModelIDs of the catalogue, so 3902 is the second model
 * of make 39, and renumbering the seeds would change these cars.
 */
const ownAds: Record<number, OwnAd[]> = {
  1: [
    [3902, approved, true],
    [1804, approved, true],
    [2306, approved, false],
    [3801, pending, false],
    [504, declined, false],
    [1702, draft, false],
    [4001, deleted, false],
  ],
  2: [
    [2802, approved, true],
    [606, approved, true],
    [3908, approved, true],
    [1806, approved, false],
    [2307, pending, false],
    [3802, declined, false],
    [1805, draft, false],
  ],
  3: [
    [2806, approved, true],
    [2811, approved, true],
    [2813, approved, true],
    [2803, approved, false],
    [2809, pending, false],
    [2805, draft, false],
  ],
};

const DAY = 86_400_000;

/** What the three demo accounts find when they sign in. */
export function addDemoContent(world: World) {
  const random = randomSource(4071);
  // Copied before the demo ads are added, so favourites come from the earlier ads alone.
  const market = [...world.ads.values()];
  // Starts far up so that the demo ads get index numbers of their own.
  let index = 900_000;
  for (const [userID, rows] of Object.entries(ownAds)) {
    const user = world.users.get(Number(userID))!;
    for (const [modelID, status, active] of rows) {
      const ad = createAd(random, index++, user, modelID);
      // index has already moved on here: the first ad uses 900001 and is 1 day old, the twentieth
      // uses 900020 and counts as created now.
      Object.assign(ad, { StatusID: status, IsActive: active, CreatedOn: Date.now() - (index % 20) * DAY });
      if (status === declined) ad.form.DeclinedNote = 'الصور غير واضحة، يرجى رفع صور جديدة.';
      // Inspected today.
      if (status === pending && user.RoleID === ROLE.individual)
        Object.assign(ad, {
          IsGradixed: 1,
          IsAIPost: 0,
          CarInspectionScore: 81,
          GradixSerialNumber: String(index),
        });
      world.ads.set(ad.PostID, ad);
    }
    // Each account takes four ads from a different stretch of the list: user 1 from place 9, user
    // 2 from 18, user 3 from 27. A shorter market gives fewer, or none.
    const liked = market
      .filter((ad) => ad.CustomerID !== user.UserID && ad.IsActive)
      .slice(user.UserID * 9, user.UserID * 9 + 4);
    world.favourites.set(user.UserID, new Set(liked.map((ad) => ad.PostID)));
  }

  for (const UserID of [2, 3]) {
    const models = UserID === 2 ? [3904, 2308, 3801] : [2803, 2806];
    for (const ModelID of models) {
      // Undoes the ModelID formula: 3904 / 100 rounded down is make 39.
      const MakeID = Math.floor(ModelID / 100);
      const EncryptedName = 'cars/sedan-cut-7b848c-2a2d31-0.svg';
      // Both accounts want cars, but dealer models are added for user 3 alone.
      if (UserID === 3)
        world.dealerModels.push({ DealerModelId: world.nextID(), UserID, MakeID, ModelID, EncryptedName });
      world.wantedCars.push({
        BiddingCarID: world.nextID(),
        UserID,
        MakeID,
        ModelID,
        StartYear: 2018,
        EndYear: 2023,
      });
    }
  }
  // Two orders for each account, one with three different parts and one with a single part.
  for (const UserID of [1, 2, 3])
    world.orders.push(
      order(world, UserID, [
        [orderedPart('Brakes', 0), 1],
        [orderedPart('Filters', 0), 2],
        [orderedPart('Filters', 1), 3],
      ]),
      order(world, UserID, [[orderedPart('Battery and lights', 0), 1]]),
    );
  const showroom = world.users.get(2)!;
  addInspections(world);
  addAppointments(world, world.users.get(1)!);
  addServiceAppointments(world, world.users.get(1)!);
  // Takes ads with a CustomerID above 9, which leaves out those of the demo accounts; accounts 2
  // and 3 appear there as bidders.
  addBiddings(world);
  showroom.profile.UserPackages = [
    {
      PackageName: 'Gold',
      UsedCarsLeft: 18,
      UsedCarsLimit: 40,
      NewCarsLeft: 6,
      NewCarsLimit: 10,
      InspectionsLeft: 9,
      InspectionsLimit: 20,
      PackageStatusID: 12,
      AdminRequestStatus: 1,
      PkgExpiryDate: new Date(Date.now() + 120 * DAY).toISOString(),
    },
    {
      PackageName: 'Silver',
      UsedCarsLeft: 20,
      UsedCarsLimit: 20,
      NewCarsLeft: 5,
      NewCarsLimit: 5,
      InspectionsLeft: 10,
      InspectionsLimit: 10,
      PackageStatusID: 12,
      AdminRequestStatus: 0,
      PkgExpiryDate: new Date(Date.now() + 365 * DAY).toISOString(),
    },
  ];
  // Reads world.ads again, because market lacks the ads created above. The limit of two matches
  // the two first names below, which are picked by place.
  const asked = [...world.ads.values()].filter((ad) => ad.CustomerID === 2 && ad.IsActive).slice(0, 2);
  for (const [place, ad] of asked.entries()) {
    world.interests.push({
      ID: world.nextID(),
      PostID: ad.PostID,
      FirstName: ['سامر', 'رانيا'][place],
      PhoneNumber: `+96279100000${place + 1}`,
      Note: 'مهتم بالتمويل',
      CreatedOn: new Date(Date.now() - (place + 1) * DAY).toISOString(),
    });
  }
}

/**
 * The family name must match exactly: an unknown one throws on parts.
 */
const orderedPart = (family: string, place: number) =>
  families.find(({ name }) => name === family)!.parts[place];

function order(world: World, UserID: number, parts: [ReturnType<typeof orderedPart>, number][]): Order {
  // Model and make are merged into one object that the order's items share. The two numbers must
  // belong together, as 3902 does to make 39; the make's fields win where both have one.
  const car = { Year: 2021, ...modelOfId(3902)!, ...makeOf(39)! };
  // The order draws its ID before its items draw theirs.
  return {
    PurchaseOrderID: world.nextID(),
    UserID,
    items: parts.map(([part, PurchasedQuantity]) => ({
      CartItemID: world.nextID(),
      UserID,
      PartID: part.picture,
      PartTypeID: PARTS.spare,
      PartName: part.name,
      PartNameAr: part.arabic,
      PartDescription: '',
      PartDescriptionAr: '',
      Condition: 'New',
      ConditionAr: 'جديد',
      ImgUrl: `storage/parts/${part.picture}.svg`,
      UnitPrice: part.price,
      PurchasedQuantity,
      Manufacturer: part.maker,
      GarageID: null,
      car,
    })),
  };
}
