// Every screen finds its texts ready.
import './i18n/instance';
import 'expo-router/entry';
