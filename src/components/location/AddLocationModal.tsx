import type { ViewStyle } from 'react-native';

export type AddLocationModalProps = {
  visible: boolean;
  editLoc?: boolean | number;
  /** Edit mode: the location's `UserLocationID`. */
  locationId?: number | null;
  /** Edit mode: the location's `EncryptedLink`. */
  encryptedLink?: string | null;
  locName: string;
  locNameChange: (text: string) => void;
  locStreet: string;
  locStreetChange: (text: string) => void;
  embedLink: string;
  embedLinkChange: (text: string) => void;
  /** The close icon, and with false the system back. */
  closeModal: (visible?: false) => void;
  /** Cancel, and after Add or Update. */
  closePopUp: () => void;
  clearFields: () => void;
  /** The server has accepted the location. */
  sendData: (saved: true) => void;
  topStyle?: { localFlexDirection?: ViewStyle };
};

export function AddLocationModal(_: AddLocationModalProps) {
  return null;
}
