import { Redirect } from 'expo-router';

// In a browser Metro puts this in the place of the router's list of all pages, which is meant for developers.
export const Sitemap = () => <Redirect href="/" />;
