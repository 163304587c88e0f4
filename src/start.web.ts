// Brings the loader of code chunks, which the texts need.
import 'expo';
// Begins to load the login page's texts while the router's own code is evaluated.
import './i18n/first-visit';

import { App } from 'expo-router/build/qualified-entry';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import { firstVisitReady, loadRemainingCatalogs } from './i18n/first-visit';

firstVisitReady.then(() => {
  renderRootComponent(App);
  loadRemainingCatalogs();
});
