import { useState } from 'react';
import { companyDir } from '#services/build/buildCompany';
import { appStore } from '#store';

interface CompanyLogoProps {
  readonly file: 'topnav_logo.png' | 'login_logo.png';
  readonly className?: string;
}

/** The logo of the current device's company or, if that is missing, of the company that the build is for. */
export function CompanyLogo({ file, className }: CompanyLogoProps) {
  const [missing, setMissing] = useState<string>();
  const folder = companyDir(appStore.getCurrentDevice().deviceType.company);
  return (
    <img
      className={className}
      src={`${folder === missing ? companyDir() : folder}/${file}`}
      alt={appStore.driverDisplayName}
      draggable={false}
      onError={() => setMissing(folder)}
    />
  );
}
