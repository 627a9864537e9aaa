using System.Diagnostics;
using System.Globalization;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Logs when each part of the start-up was reached, whatever the log level is.</summary>
public static class InitializationProfiling
{
    static readonly Stopwatch stopwatch = Stopwatch.StartNew();

    public static void Log(string message)
    {
        var level = Engine.Log.LeastLevel;
        Engine.Log.LeastLevel = LogLevel.Info;
        try
        {
            Engine.Log.Info(string.Create(CultureInfo.InvariantCulture, $"{stopwatch.Elapsed.TotalSeconds}s [Initialization Profiling]: {message}"));
        }
        finally
        {
            Engine.Log.LeastLevel = level;
        }
    }
}
