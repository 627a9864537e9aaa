namespace Modules.InAppUpdate;

/// Sends players of an old version to the store while the program starts.
public interface IInAppUpdateChecker;
