namespace Brakkel.UI;

/// <summary>The languages. Their names are also the names of the files that contain the texts.</summary>
public enum SystemLanguage { English = 10, German }
