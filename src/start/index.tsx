import './schema-settings';
// Every screen finds its texts ready. (A .ts file would be taken before its browser twin.)
import '@/i18n/instance';
import 'expo-router/entry';
import { discardLeftCopies } from '@/platform/file-picker';

discardLeftCopies();
