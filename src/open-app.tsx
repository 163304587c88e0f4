// Lets the router's layouts be edited while the app runs.
import 'expo-router/build/fast-refresh';
import { ExpoRoot } from 'expo-router';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import Head from 'expo-router/head';
// Every page stands in it, so it comes with the first file.
import '../app/_layout';
import { pagesOnDemand } from './pages-on-demand';

export function openApp(location: URL): void {
  renderRootComponent(() => (
    <Head.Provider>
      <ExpoRoot context={pagesOnDemand} location={location} />
    </Head.Provider>
  ));
}
