namespace Modules.Platform;

/// The store that a build is made for.
public enum AndroidTarget { None, GooglePlay, Amazon, Samsung, Huawei }
