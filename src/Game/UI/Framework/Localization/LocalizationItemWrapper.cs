namespace Brakkel.UI;

/// <summary>The key and arguments of a text that is looked up later.</summary>
public readonly record struct LocalizationItemWrapper(string Key, object[] Args);
