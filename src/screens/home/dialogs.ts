/** The home page's dialogs. */
export { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
export { CarStatusModal } from '@/components/selling/CarStatusModal';
export { ElectricCarsModal } from './electric/ElectricCarsModal';
export { ForceUpdateModal } from './start/ForceUpdateModal';
