using System.Diagnostics;

namespace Brakkel.Benchmarks;

/// What one kind of step costs, in time and in managed memory.
sealed class Meter(Action step)
{
    long steps, time, bytes;

    /// Steps a second.
    public double Speed => steps / Stopwatch.GetElapsedTime(0, time).TotalSeconds;
    /// Bytes a step.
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
