/** What opens over the page. */
export { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
export { CarStatusModal } from '@/components/selling/CarStatusModal';
export { ElectricCarsModal } from './electric/ElectricCarsModal';
export { ForceUpdateModal } from './start/ForceUpdateModal';
