/*
 * Offers the closing steps for an own ad in a bottom sheet. ownAdChoice turns the ad, its status
 * and the tab into one string key, which names the first button and decides whether that button
 * acts or just cancels. The user's role then decides between a delete and a cancel button as the
 * second. Selling, republishing and deleting run the parent's callbacks and leave isVisible to the
 * parent.
 */
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { createStyles, Row, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grw, ROLE_IDS } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd } from '@/data/types';

import { ownAdChoice } from './ownAdChoice';

type DeactivateCarSheetProps = {
  isVisible: boolean;
  onClose: () => void;
  ad?: Pick<CarAd, 'IsActive'> | null;
  /** The ad's `StatusID`. */
  statusID?: number;
  /** 0 on the car page, else the own profile's status tab. */
  statusTab: number;
  /**
   * Serves both directions: the button's text comes from choice, but choice is not passed on, so
   * the parent must know which of the two is meant.
   */
  onSoldOrRepublish?: () => unknown;
  onDelete: () => unknown;
};

/** Marks an own ad as sold, publishes it again or deletes it. */
export function DeactivateCarSheet({ onClose, ...props }: DeactivateCarSheetProps) {
  const strings = useStrings();
  // Without a signed-in user this is false, and the delete button shows.
  const isShowroom = useAppSelector((state) => state.login.loginUser?.RoleID === ROLE_IDS.SHOWROOM);
  const choice = ownAdChoice(props.ad, props.statusID, props.statusTab);
  // Showrooms get choice and cancel, or a single cancel button if choice is already CANCEL; the
  // last condition prevents two of them. Others get choice or cancel beside delete, and leave the
  // sheet through onClose when there is no cancel button.
  const isCancel = choice === 'CANCEL';
  return (
    <ModalFrame
      isVisible={props.isVisible}
      onClose={onClose}
      position="bottom"
      title={`${strings.DEACTIVATE}!`}
    >
      <Row gap={12} style={useStyles().buttons}>
        {isCancel ? (
          <Button text={strings.CANCEL} onPress={onClose} />
        ) : (
          <Button text={strings[choice]} onPress={props.onSoldOrRepublish} kind="secondary" />
        )}
        {/* Showrooms delete no ads. */}
        {!isShowroom && <Button text={strings.DELETE_CAR} onPress={props.onDelete} kind="main" />}
        {isShowroom && !isCancel && <Button text={strings.CANCEL} onPress={onClose} />}
      </Row>
    </ModalFrame>
  );
}

type ButtonProps = { text: string; onPress?: AppButtonProps['onPress']; kind?: AppButtonProps['kind'] };

function Button({ text, onPress, kind = 'quiet' }: ButtonProps) {
  // Equal flex splits the row evenly: two buttons get half each, a single one the full width.
  return <AppButton kind={kind} label={text} onPress={onPress} style={useStyles().button} />;
}

const useStyles = createStyles(() => ({
  buttons: { padding: grw(16), paddingTop: grw(4) },
  button: { flex: 1 },
}));
