/*
 * Asks the main API for an advert and for package banners, and the inspection service for an AI
 * token and for a car by its report. Each request is a GET built with `withQuery`. `getAdData`
 * goes through `apiCall`, the others through `answerOrNothing`; only the car look-up adds a
 * failure handler, which turns the server's reason into a toast.
 */
import { apiClient, inspectionApiClient, type RequestFailure } from '@/data/api/clients';
import { AD_META, POST_RECORD } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, apiCall } from '@/data/api/answers';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { AdMeta, PackageSliderData, PostRecord, SliderItem } from '@/data/types';

type Id = number | string | null | undefined;

export const getAdData = (PostID: Id, ViewerID: Id) =>
  apiCall<{ post: PostRecord; adMetaData?: AdMeta }>(() =>
    apiClient.get(withQuery('api/Post/GetAdData', { PostID, ViewerID }), {
      shape: { post: POST_RECORD, adMetaData: AD_META },
    }),
  );

type PackageAnswer = Omit<PackageSliderData, 'SlidersData'> & {
  SlidersData?: SliderItem | SliderItem[] | null;
};

/** 1: the pro package; 2: the other packages. */
export async function getPackageSliders(TypeID: number): Promise<PackageSliderData | undefined> {
  const answer = await answerOrNothing<PackageAnswer>('getPackageSliders', () =>
    apiClient.get(withQuery('api/Post/GetEcoProSliders', { TypeID }), {
      shape: { SlidersData: 'any', TarvProSliders: [{}] },
    }),
  );
  // The server may send one slider or a list, so wrapping and flattening by one level covers both:
  // `a` and `[a, b]` both give `a`, while `[]`, null and a missing field give null. Without an
  // answer the result stays undefined.
  return answer && { ...answer, SlidersData: [answer.SlidersData].flat()[0] ?? null };
}

// Inspection service

export const getAiPostToken = (UserID: Id, CaseID: string, PersonaID: Id) =>
  answerOrNothing<{ Token?: string }>('getAiPostToken', () =>
    inspectionApiClient.get(withQuery('ai/GetLabToken', { CaseID, UserID, AppID: 2, PersonaID })),
  );

function tellLookUpFailure({ response }: RequestFailure) {
  // Undefined when the request failed without a response, which leads to the general text below.
  const message: string | undefined = response?.data?.Message;
  const known: Record<string, string> = {
    'Not Found': Strings.GRADIX_SERIAL_NUMBER_NOT_FOUND,
    'Vin number already Exists': Strings.VIN_NUMBER_ALREADY_EXIST,
    'Invalid Package': Strings.ONLY_PREMIUM_GRADIX_REPORT,
  };
  // A known message is matched exactly, capitals included, and replaced by the app's text; an
  // unknown one is shown as the server wrote it.
  showToast(message ? (known[message] ?? message) : Strings.SOMETHING_WENT_WRONG);
}

/** Finds a car by its inspection report; says why when there is none. */
export const getGradixCarDetail = ({ reportNo, vin }: { reportNo: Id; vin: Id }) =>
  answerOrNothing<PostRecord>(
    'getGradixCarDetail',
    () =>
      inspectionApiClient.get(
        withQuery('api/CarSale/GetGradixedCar', { GradixSerialNumber: reportNo, GradixVIN: vin }),
        { shape: POST_RECORD },
      ),
    tellLookUpFailure,
  );
