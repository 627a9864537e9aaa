namespace Modules.Gpgs;

/// <summary>Represents the class of the same name in the device's library.</summary>
sealed class ZqSocialGPGS;
