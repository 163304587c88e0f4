// Parts of packages that nothing here uses, and that every first visit would load. Metro leaves each `file` empty,
// and `npm run check` refuses source code that matches its `use`.
module.exports = [
  {
    what: "the schema library's messages in forty languages, and its schemas made from JSON Schema",
    file: /\/zod\/v4\/(?:locales\/index|classic\/from-json-schema)\.js$/,
    use: /\bz\.(?:core\.)?locales\b|\bfromJSONSchema\b|\blocales\b[^;]*from 'zod|'zod\/[\w/]*locales/,
  },
  {
    what: 'texts with components in them',
    file: /\/react-i18next\/dist\/es\/(?:Icu)?Trans\w*\.js$/,
    use: /\b(?:Icu)?Trans(?:WithoutContext)?\b[^;]*from 'react-i18next'/,
  },
  {
    what: 'the search for phone numbers in a text',
    file: /\/libphonenumber-js\/.*\/(?:PhoneNumberMatcher|(?:find|search)\w*Numbers\w*)\.js$/,
    use: /\b(?:PhoneNumberMatcher|(?:find|search)(?:Phone)?Numbers(?:InText)?)\b/,
  },
  {
    what: "the search bar of the router's headers",
    file: /\/expo-router\/build\/.*\/HeaderSearchBar\.js$/,
    use: /\bheaderSearchBarOptions\b/,
  },
  {
    what: "the router's links, and its pages for errors and unknown addresses: the shell has its own",
    file: /\/expo-router\/build\/(?:link\/(?:ExpoLink|elements|zoom\/link-apple-zoom(?:-target)?)|views\/(?:ErrorBoundary|Toast|Unmatched))\.js$/,
    use: /\{[^}]*\b(?:Link|ErrorBoundary|Unmatched)\b[^}]*\} from 'expo-router'/,
  },
  {
    what: "the router's headers, tab buttons and toolbars: every page draws its own",
    file: /\/expo-router\/build\/(?:react-navigation\/(?:elements\/(?:Badge|Button|Header\/Header)|bottom-tabs\/views\/BottomTabItem)|layouts\/stack-utils\/toolbar\/(?:index|StackToolbar))\.js$/,
    use: /\bheaderShown: true\b|\bStack\.Toolbar\b/,
  },
  {
    what: "React Native's animated lists",
    file: /\/react-native-web\/.*\/Animated(?:Flat|Section)List\.js$/,
    use: /\bAnimated\.(?:Flat|Section)List\b/,
  },
];
