namespace Modules.InAppUpdate;

/// <summary>Asks players with an old version, while the program starts, to get the new one from the store.</summary>
public interface IInAppUpdateChecker;
