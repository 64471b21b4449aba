/**
 * The fields that hold a list in whatever answer they stand; a new answer adds its own here. A name that
 * is a record elsewhere is read with `withLists`.
 */
const LISTS = new Set(
  `
  AdImages ads Appointments articles articleTags BannerSliders BankDocumentTypes BiddingAds BiddingCars BodyTypes BoostAdDuration Branches
  BrevaneServices BudgetRange
  CarSources cities colors DamagedParts DealerAnnouncements DealerAttachments DealerModels
  ElectricBodyTypes ElectricBudgets ElectricRanges exteriorColors FavoriteAds featureCategories features
  FinanceBanksData FirstCarOptions FirstGroupNames FirstMainModels FirstModels FuelTypes Gradix Groups HomeBanner
  HotOffers IndependentModels InterestedBuyers interiorColors Locations MainCategories makes ModelColors models notifications
  objectTypes OfficeHours PartCategories PartSubCategories POItems PostBanner ProfessionTypes PurchaseOrders RelatedAds Relatedarticles
  RelatedarticleTags RelevantImages ReportGallery ReportNotes ReportRecords ReportScores ReportSheetColumns
  InspectedReports InspectionPricings Packages
  SecondCarOptions SecondGroupNames SecondModels Services SlidersData TarvCountries ThirdMainModels
  ThirdModels TiresData Trims UserAds UserBiddingAds UserLocation UserPackages VehicleGroups WorkshopBranches WorkShopHours WorkshopSliders years
  workshops ChargingStations RoadAssistanceData TarvSliders Areas CarOrigins ChargingTypes ChargingSubTypes
  GarageCars Conflict Products
  BodyParts DamagePointPartOptions DamagePointParts DamagePoints getallAppointmentForCustomer GroupNames
  EcoPackageFeatures GradixPackageFeatures ProPackageFeatures TarvProSliders
  WorkshopServiceTypes WorkShopMakes WorkShopServices RoadAssistanceServices WorkingHours
  `
    .toLowerCase()
    .trim()
    .split(/\s+/),
);

/** Texts that may be made of digits alone, such as the name of a Mazda 3. */
const TEXT =
  /^(?!Is|Has|Show).*(Name|Slug|URL|Phone(Number)?|Email|Message|Title|Description|Content|Employer|AboutUs|CarOptions|PlateNo|NoteInfo)\d?(En|Ar|Eng|English|Arabic)?$/i;

type Kind = 'list' | 'text' | 'other';
const known = new Map<string, Kind>();

/** Answers repeat few names many times: each is looked at once. */
function kindOf(name: string) {
  let kind = known.get(name);
  if (!kind) {
    kind = LISTS.has(name.toLowerCase()) ? 'list' : TEXT.test(name) ? 'text' : 'other';
    known.set(name, kind);
  }
  return kind;
}

/** The intro of a selling package has one banner in place of a list. */
const isOneBanner = (name: string, value: unknown) =>
  name === 'SlidersData' && !!value && typeof value === 'object';

const isEmptyRecord = (value: object) => !Object.keys(value).length;

/**
 * Gives an answer the shape that screens count on, in place: a list is a list without empty entries, a name
 * is a text, and a record without fields is nothing, as it may stand for a text. One broken field would
 * otherwise end its screen, and its stored copy the next start. Stored state has empty records of its own.
 */
export function cleanAnswer<Answer>(answer: Answer, isStored = false): Answer {
  if (Array.isArray(answer)) {
    const entries = answer.filter((entry) => entry !== null && entry !== undefined);
    if (entries.length < answer.length) answer.splice(0, answer.length, ...entries);
    // A long list of plain values has nothing inside.
    if (typeof answer[0] === 'object') answer.forEach((entry) => cleanAnswer(entry, isStored));
  } else if (typeof answer === 'object' && answer !== null) {
    const record = answer as Record<string, unknown>;
    for (const name in record) {
      let value = record[name];
      const kind = kindOf(name);
      if (typeof value === 'object' && value !== null) {
        if (!Array.isArray(value) && (kind === 'text' || (!isStored && isEmptyRecord(value))))
          value = record[name] = null;
        else cleanAnswer(value, isStored);
      }
      if (Array.isArray(value) || isOneBanner(name, value)) continue;
      if (kind === 'list') record[name] = [];
      else if (kind === 'text' && typeof value === 'number') record[name] = String(value);
    }
  }
  return answer;
}
