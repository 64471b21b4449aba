/*
 * Stacks the company's account sections in one scrolling page and ends it with AccountEnd. The
 * sections take no profile data as props, since the ones of this folder read it from
 * useProfilePage themselves. Two of them are conditional: finance needs its profile flag, and
 * pictures need hasPictures from the caller.
 */
import { useStrings } from '@/components/base';
import { isFlagSet } from '@/data/utils/values';

import { useProfilePage } from '../../profileContext';
import { ProfileScroll } from '../../ProfileScroll';
import { AccountEnd } from '../AccountEnd';
import { FinancialSection } from '../FinancialSection';
import { AboutSection } from './AboutSection';
import { CompanySection } from './CompanySection';
import { DocumentSection } from './DocumentSection';
import { LocationsSection } from './LocationsSection';
import { PicturesSection } from './PicturesSection';
import { WorkHoursSection } from './WorkHoursSection';

/** All that a dealership or a showroom keeps about itself. */
export function CompanyAccountTab({ hasPictures }: { hasPictures?: boolean }) {
  const strings = useStrings();
  const { profile } = useProfilePage();
  // The order here is the order on the page. A condition that fails leaves false or undefined in
  // the array, which React skips, and the keys keep the other sections' state when one appears or
  // goes.
  const sections = [
    <CompanySection key="company" />,
    <AboutSection key="about" />,
    isFlagSet(profile.IsFinanceRequestSubmitted) && <FinancialSection key="financial" />,
    hasPictures && <PicturesSection key="pictures" />,
    <WorkHoursSection key="hours" />,
    <LocationsSection key="locations" />,
    <DocumentSection key="register" title={strings.COMMERCIAL_REGISTER} kind="CommercialImage" />,
    <DocumentSection key="licence" title={strings.PROFESSION_LICENSE} kind="LicenceImage" />,
  ];
  return (
    <ProfileScroll>
      {sections}
      <AccountEnd />
    </ProfileScroll>
  );
}
