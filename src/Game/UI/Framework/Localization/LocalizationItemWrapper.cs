namespace Brakkel.UI;

/// A text that is yet to be looked up.
public readonly record struct LocalizationItemWrapper(string Key, object[] Args);
