export * from './CarIcon';
export * from './CompanyFacts';
export * from './DealerCard';
export * from './openCompany';
export * from './VerifiedLabel';
