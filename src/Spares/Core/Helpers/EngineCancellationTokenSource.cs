namespace Modules.General.Utilities;

public class EngineCancellationTokenSource : CancellationTokenSource;
