/**
 * Fixed profile slugs, kept as literal types by `as const`.
 */
export const PROFILE_SLUGS = {
  serviceCentre: 'brevane-service-centre',
  inspection: 'gradix-inspection',
} as const;
