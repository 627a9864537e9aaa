namespace Brakkel.Platform;

public sealed class FirebaseLoggerSettings : ILoggerSettings
{
    public int StackTraceLimit { get; set; } = 100;
}
