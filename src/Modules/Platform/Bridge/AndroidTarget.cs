namespace Modules.Platform;

/// <summary>The store for which a build is made.</summary>
public enum AndroidTarget { None, GooglePlay, Amazon, Samsung, Huawei }
