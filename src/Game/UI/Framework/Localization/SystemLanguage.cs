namespace Brakkel.UI;

/// Texts are stored under these names.
public enum SystemLanguage { English = 10, German }
