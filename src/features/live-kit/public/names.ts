export {
  LiveDisplayNamesProvider,
  LiveUserLabel,
  useLiveDisplayNames,
  useLiveDisplayUserIds,
} from '../names/display-names';
