export {
  PhoneVerificationModal,
  type PhoneVerificationModalProps,
  type PhoneVerificationResult,
} from './PhoneVerificationModal';
