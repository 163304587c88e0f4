// Lets the router's layouts be edited while the app runs.
import 'expo-router/build/fast-refresh';
import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';
// Every page stands in it, so it comes with the first file.
import '../../app/_layout';
import { pagesOnDemand } from './pages-on-demand';

// The router's own way renders the first page in small pieces, between which the browser does other work.
export function openApp(location: URL): void {
  if (process.env.NODE_ENV !== 'production') require('@expo/log-box/lib').setupLogBox();
  registerRootComponent(() => <ExpoRoot context={pagesOnDemand} location={location} />);
}
