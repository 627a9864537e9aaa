using System.Diagnostics;

namespace Brakkel.Benchmarks;

/// <summary>Measures the time and the managed memory that one kind of step takes.</summary>
sealed class Meter(Action step)
{
    long steps, time, bytes;

    /// <summary>Steps per second.</summary>
    public double Speed => steps / Stopwatch.GetElapsedTime(0, time).TotalSeconds;
    /// <summary>Managed bytes allocated per step.</summary>
    public double Bytes => (double)bytes / steps;

    public void Tick()
    {
        long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        step();
        time += Stopwatch.GetTimestamp() - start;
        bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        steps++;
    }
}
