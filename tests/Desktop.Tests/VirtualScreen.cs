using System.Diagnostics;

namespace Brakkel.Tests;

/// A screen that nobody sees, under a number that is free.
sealed class VirtualScreen : IDisposable
{
    readonly Process server;

    /// What a program finds in DISPLAY.
    public readonly string Name;

    public VirtualScreen()
    {
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x1400x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        server.ErrorDataReceived += static (_, _) => { };
        server.BeginErrorReadLine();
        Name = $":{server.StandardOutput.ReadLine()}";
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
