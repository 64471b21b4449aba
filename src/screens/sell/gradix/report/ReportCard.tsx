/*
 * Draws the card of an inspected car: up to six photos, its name and facts, the score and a button
 * for a newer report. The make, model, mileage, engine and fuel come from the form through car,
 * while the year, date and score come from the listing's source. The photos are read straight from
 * the draft in the store. Without a source nothing is drawn, and a fact without a value is left
 * out.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { Artwork } from '@/components/icons/Artwork';
import { Icon, type IconName } from '@/components/icons';
import { StoredPicture } from '@/components/media/StoredPicture';
import { carCondition } from '@/components/report/condition';
import { API, COLORS, grw } from '@/data/constants';
import { photoAddress } from '@/data/media/uploads';
import { useAppSelector } from '@/data/store/hooks';
import type { ListingSource } from '@/data/types';
import { groupThousands } from '@/data/utils/values';

import type { Listing } from '../listing';
import { galleryOf } from '../photoSlots';

/** What the form tells of the car. */
export type ShownCar = {
  make?: string | null;
  model?: string | null;
  mileage?: string;
  engineCapacity?: string;
  fuelType?: string | null;
};

type Props = {
  car: ShownCar;
  listing: Listing;
  /** The score of a very recent report is not shown yet. */
  hidesScore: boolean;
  onRefresh: () => void;
};

/** The inspected car at a glance. */
export function ReportCard({ car, listing, hidesScore, onRefresh }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Selects the number and not the list, so a new list of equal length does not redraw the card by
  // itself.
  const photos = useAppSelector((state) => galleryOf(state.gradixListing).length);
  const { source } = listing;
  // Must stay below the hooks, which have to run in the same order at each render.
  if (!source) return null;
  // dayjs takes undefined for the present moment, so a missing date would show as today. An empty
  // text gives an invalid date instead, and the fact is left out.
  const date = dayjs(source.InspectionDate ?? '');
  return (
    <View style={styles.card}>
      {photos > 0 && <Photos />}
      <Row gap={12} style={styles.band}>
        <View style={styles.texts}>
          <AppText size={15} weight="extraBold">
            {[car.make, car.model, source.ProductionYear ?? source.ModelYearCode].filter(Boolean).join(' ')}
          </AppText>
          <Row wrap gap={12}>
            {date.isValid() && <Fact icon="calendar" text={date.locale('en').format('MMMM D, YYYY')} />}
            {!!car.mileage && (
              <Fact icon="gauge" text={`${groupThousands(car.mileage)} ${unitOf(listing, strings)}`} />
            )}
            {!!car.engineCapacity && <Fact icon="engine" text={`${car.engineCapacity} ${strings.CC}`} />}
            {!!car.fuelType && <Fact icon="fuel" text={car.fuelType} />}
          </Row>
        </View>
        {!hidesScore && <Score listing={listing} />}
      </Row>
      <View style={styles.refresh}>
        <IconButton
          icon="refresh"
          size={20}
          color={COLORS.RED}
          label={strings.GET_NEW_REPORT_DATA}
          onPress={onRefresh}
        />
      </View>
    </View>
  );
}

/** As the report writes it; an ad knows its number. */
const unitOf = ({ isEdit, source }: Listing, { KM, MILES }: { KM: string; MILES: string }) =>
  isEdit ? (source?.MileageUnitTypeID === 2 ? KM : MILES) : ((source as ListingSource).MileageStandard ?? KM);

function Fact({ icon, text }: { icon: IconName; text: string }) {
  return (
    <Row gap={4}>
      <Icon name={icon} size={14} color={COLORS.GRAY} />
      <AppText size={12} color={COLORS.GRAY}>
        {text}
      </AppText>
    </Row>
  );
}

/** Two large photos, then four small ones. */
function Photos() {
  const styles = useStyles();
  // Selects the whole draft and takes the gallery from it outside the selector. A list built
  // inside the selector could be a new one at each call and cause needless renders.
  const draft = useAppSelector((state) => state.gradixListing);
  const addresses = galleryOf(draft).slice(0, 6).map(photoAddress);
  const picture = (address: string) => (
    <StoredPicture key={address} address={address} fit="cover" style={styles.photo} />
  );
  // Filled two to a row: with five photos three are left for here, two above and one below. With
  // two photos or fewer the column is not drawn and the large ones share the width.
  const small = addresses.slice(2);
  return (
    <Row gap={2} align="stretch" style={styles.photos}>
      {addresses.slice(0, 2).map(picture)}
      {small.length > 0 && (
        <View style={styles.small}>
          {[small.slice(0, 2), small.slice(2)].map(
            (row, index) =>
              row.length > 0 && (
                <Row key={index} gap={2} align="stretch" style={styles.smallRow}>
                  {row.map(picture)}
                </Row>
              ),
          )}
        </View>
      )}
    </Row>
  );
}

/**
 * Prefers the picture that the report brings, then an artwork chosen by the score, and draws
 * nothing if the score gives no condition.
 */
function Score({ listing: { isEdit, source } }: { listing: Listing }) {
  const styles = useStyles();
  const isArabic = useIsArabic();
  // An edited ad holds its report in GradixReport, while the source of a new listing is itself
  // read as the report.
  const report = isEdit ? source?.GradixReport : source;
  const { ReportScoreImage, ReportScoreImageAR } = (report ?? {}) as Record<string, string | null>;
  // The languages do not stand in for each other: without an Arabic picture, an Arabic screen goes
  // on to the artwork, not to the English picture.
  const picture = isArabic ? ReportScoreImageAR : ReportScoreImage;
  if (picture) return <StoredPicture address={API.API_URL + picture} fit="contain" style={styles.score} />;
  // A score of 0 is kept, since ?? passes over null and undefined only.
  const CarInspectionScore = source?.CarInspectionScore ?? source?.FinalScore ?? undefined;
  const condition = carCondition({ IsGradixed: 1, IsGradixedNew: 0, CarInspectionScore });
  if (!condition) return null;
  return <Artwork name={`${condition}_${isArabic ? 'AR' : 'EN'}`} width={grw(52)} height={grw(56)} />;
}

/**
 * photo and small share the same flex, so two large photos and the column get a third of the width
 * each. The refresh button is out of the flow and lies over the card's top right corner.
 */
const useStyles = createStyles(() => ({
  card: {
    marginVertical: grw(8),
    borderRadius: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    overflow: 'hidden',
  },
  photos: { height: grw(96) },
  photo: { flex: 1 },
  small: { flex: 1, gap: grw(2) },
  smallRow: { flex: 1 },
  band: { padding: grw(12), backgroundColor: COLORS.GRAY_F5 },
  texts: { flex: 1, gap: grw(8) },
  score: { width: grw(52), height: grw(56) },
  refresh: {
    position: 'absolute',
    top: grw(6),
    right: grw(6),
    borderRadius: grw(10),
    backgroundColor: COLORS.WHITE,
  },
}));
