import type { CarAd } from '@/data/types';

export type DeactivateCarSheetProps = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  responseObject?: Pick<CarAd, 'IsActive'> | null;
  /** The ad's `StatusID`. */
  myCarsTopTabID?: number;
  /** 0 on the car page, else the own profile's status tab. */
  filterId: number;
  SoldOrRepublishCar?: () => void;
  deletePost: () => void;
};

export function DeactivateCarSheet(_: DeactivateCarSheetProps) {
  return null;
}
