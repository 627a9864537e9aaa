namespace Brakkel.Engine;

/// Runs frames in one fixed order, whoever asks for them: the window sixty times a second, a test as often as it likes.
public static class GameLoop
{
    /// After a stall, at most so many physics steps are made up.
    const int MostSteps = 5;

    static double ahead;

    /// One frame, except for the drawing: `seconds` of real time have passed since the last.
    public static void Step(double seconds)
    {
        Clock.Advance(seconds);
        MainThread.Run();
        Input.Step();
        Life.Start();
        StepPhysics();
        Crowd.Walk(Clock.Delta);
        // A step may have made much: whoever touches a gate brings up a whole room.
        Life.Start();
        Life.Update();
        Routines.Step();
        Streams.Run();
        Input.StepReleases();
        // What was made in this frame starts before it is first seen.
        Life.Start();
        Tweens.Run();
        Animators.Step();
        Life.LateUpdate();
        Streams.RunLate();
        Sounds.Step();
        Layout.Run();
        Life.Bury();
        Preferences.Step();
    }

    /// What waits for the frame to be drawn. A test calls <see cref="Frame"/> and has both.
    public static void Finish()
    {
        Routines.StepAfterDrawing();
        Life.Bury();
    }

    /// A whole frame without a window.
    public static void Frame(double seconds = 1.0 / 60)
    {
        Step(seconds);
        Finish();
    }

    /// Frames of a sixtieth of a second until so much real time has passed.
    public static void Advance(double seconds)
    {
        for (double end = Clock.RealTime + seconds - 1e-9; Clock.RealTime < end;)
            Frame();
    }

    static void StepPhysics()
    {
        if (Clock.Step <= 0 || Clock.Scale == 0)
            return;
        ahead = Math.Min(ahead + Clock.Delta, Clock.Step * MostSteps);
        // Whatever runs in a step may stop time, or change the steps' length.
        for (float step = Clock.Step; step > 0 && Clock.Scale > 0 && ahead > step * 0.9999; step = Clock.Step)
        {
            ahead -= step;
            Life.Start();
            Simulation.Return();
            Life.Step();
            Streams.RunStep();
            Simulation.Step(step);
            Touching.Look();
        }
        Simulation.Show(BetweenSteps);
    }

    /// How far game time is past the last physics step, from 0 to 1: for smooth pictures between steps.
    public static float BetweenSteps => Clock.Step <= 0 ? 0 : Math.Clamp((float)(ahead / Clock.Step), 0, 1);

    internal static void Reset()
    {
        ahead = 0;
        Life.Reset();
        Routines.Reset();
        Streams.Reset();
        Tweens.Reset();
        Sounds.Reset();
        Input.Reset();
        Canvases.Reset();
        MainThread.Reset();
        Application.Reset();
        Lighting.Reset();
        Knock.Reset();
        DrawingQuality.Reset();
        Clock.Reset();
        Log.Reset();
    }
}
