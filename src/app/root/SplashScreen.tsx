/*
 * Shows just the logo, as the web edition's fallback for the welcome page.
 */
import logo from '../logo.svg';

export const SplashScreen = () => (
  <div className="splash-screen">
    <img src={logo} alt="" />
  </div>
);
