namespace Modules.Gpgs;

/// Stands for the device's class.
sealed class ZqSocialGPGS;
