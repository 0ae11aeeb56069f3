import logo from '../logo.svg';

/** Covers the window while the first page is loading. */
export const SplashScreen = () => (
  <div className="splash-screen">
    <img src={logo} alt="" />
  </div>
);
