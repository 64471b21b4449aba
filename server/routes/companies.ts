/*
 * Serves the directory of companies and the public pages of dealerships and showrooms. Each page
 * starts from the users in the world, picks them by role, and joins companyCard with the ads that
 * adsOf finds. Directory filters run one after another on the same list, then cards are built,
 * sorted and paged.
 */
import type { FastifyInstance } from 'fastify';

import { carAd } from '../answers/carAd';
import { adsOf, companyCard } from '../answers/companies';
import { namesOf } from '../answers/profile';
import { banner } from '../data/banners';
import { ROLE, type User } from '../data/users';
import { notFound } from '../http/failure';
import { type AdQuery, idSet, isPublic, page, PAGE_SIZE, searchAds, sortAds } from '../search/ads';
import { plain } from '../search/suggestions';
import type { World } from '../world';

const DIRECTORY_SIZE = 10;

type DirectoryQuery = {
  RoleID?: number;
  CompanyName?: string | null;
  FilterMakes?: string | null;
  FilterCities?: string | null;
  /** true: verified, null: not verified, false: either. */
  IsAccountLabelVerified?: boolean | null;
  SortBy?: string | null;
  PageNumber?: number;
};

/**
 * Names the fields one by one because the user's record also holds the password; spreading the
 * whole record would publish it.
 */
const publicFields = (user: User) => ({
  UserID: user.UserID,
  PhoneNumber: user.PhoneNumber,
  WhatsAppNumber: user.WhatsAppNumber,
  Email: user.Email,
  AboutUs: user.profile.AboutUs ?? '',
  OfficeHours: user.OfficeHours,
  Locations: user.Locations,
  EncryptedName: user.profile.EncryptedName ?? '',
  DealerCoverImageEncryptedName: user.profile.DealerCoverImageEncryptedName ?? '',
  DealerMobileCoverImageEncryptedName: user.profile.DealerMobileCoverImageEncryptedName ?? '',
});

/** Directories and public pages of showrooms and dealerships. */
export function companyRoutes(app: FastifyInstance, world: World) {
  // Slug and role must both match, so a showroom's slug gives 404 on the dealership page.
  const companyBySlug = (slug: unknown, role: number) => {
    const user = [...world.users.values()].find((row) => row.ProfileSlug === slug && row.RoleID === role);
    if (!user) throw notFound();
    return user;
  };

  app.post<{ Body: DirectoryQuery }>('/api/Account/SearchDealers', async (request) => {
    const query = request.body;
    const role = Number(query.RoleID);
    const name = plain(query.CompanyName ?? '');
    const makes = idSet(query.FilterMakes);
    const cities = idSet(query.FilterCities);
    // The label filters showrooms alone; for other roles false switches it off. For showrooms true
    // keeps the verified, null the unverified, and a value left out keeps both.
    const verified = role === ROLE.showroom ? query.IsAccountLabelVerified : false;
    // A filter that was not given lets everyone through. The name matches as part of the company
    // name or as the exact slug. The make filter comes last because it goes through a user's ads,
    // and it counts public ads only.
    const found = [...world.users.values()]
      .filter((user) => user.RoleID === role)
      .filter(
        (user) => !name || plain(user.CompanyName).includes(name) || user.ProfileSlug === query.CompanyName,
      )
      .filter((user) => !cities || cities.has(user.CityID))
      .filter(
        (user) => verified === false || verified === undefined || user.IsAccountLabelVerified === !!verified,
      )
      .filter(
        (user) => !makes || adsOf(world, user.UserID).some((ad) => isPublic(ad) && makes.has(ad.MakeID)),
      );
    const older = query.SortBy === 'Oldest';
    // Cards are built before sorting, since the default order needs their label and number of ads.
    const cards = found.map((user) => ({ user, card: companyCard(world, user) }));
    // With SortBy set, 'Oldest' puts the oldest first and other values the newest. Without it
    // verified companies lead, then the number of ads decides: verified with 8 ads, verified with
    // 3, unverified with 40.
    cards.sort((a, b) =>
      query.SortBy
        ? (b.user.CreatedOn - a.user.CreatedOn) * (older ? -1 : 1)
        : Number(b.card.IsAccountLabelVerified) - Number(a.card.IsAccountLabelVerified) ||
          b.card.TotalAds - a.card.TotalAds,
    );
    // UserCount is taken before paging, so it covers the whole result.
    return {
      dealers: page(cards, query.PageNumber, DIRECTORY_SIZE).map(({ card }) => card),
      UserCount: found.length,
      PostBanner: [banner(role === ROLE.dealership ? 'insurance' : 'inspection', 4)],
    };
  });

  app.get<{ Querystring: { ProfileSlug?: string } }>(
    '/api/Account/GetDealerPublicProfile',
    async (request) => {
      const user = companyBySlug(request.query.ProfileSlug, ROLE.dealership);
      const ads = sortAds(adsOf(world, user.UserID).filter(isPublic), null);
      // Models are keyed by group name, or by ModelID where there is none, so a group appears
      // once. A Map keeps a key's first position but its last value: for ads of groups X, Y, X the
      // result is X, Y, with X described by the third ad.
      const models = new Map(
        ads.map((ad) => {
          const names = namesOf(ad.ModelID);
          return [
            names.GroupName ?? ad.ModelID,
            {
              MakeID: ad.MakeID,
              ModelID: ad.ModelID,
              ...names,
              EncryptedName: cutOut(ad.AdImages[0]?.EncryptedName),
            },
          ];
        }),
      );
      return {
        ...companyCard(world, user),
        ...publicFields(user),
        DealerModels: [...models.values()],
        UserAds: ads.map((ad) => carAd(world, ad, request.user)),
      };
    },
  );

  app.post<{ Body: AdQuery & { ProfileSlug?: string } }>(
    '/api/Account/GetShowroomPublicProfile',
    async (request) => {
      const user = companyBySlug(request.body.ProfileSlug, ROLE.showroom);
      // isCustomPage comes after the spread, so the request cannot override it.
      const found = searchAds(adsOf(world, user.UserID), { ...request.body, isCustomPage: true });
      return {
        ...companyCard(world, user),
        ...publicFields(user),
        UserAds: page(found, request.body.PageNO, PAGE_SIZE).map((ad) => carAd(world, ad, request.user)),
        AdsCount: found.length,
      };
    },
  );
}

/** The same car without its ground, for small model pictures. */
const cutOut = (picture: string | undefined) => picture?.replace('-side-', '-cut-') ?? '';
