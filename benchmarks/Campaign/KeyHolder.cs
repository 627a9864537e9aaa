using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Benchmarks;

/// Leads the squad out of a cleared room with four keys, as somebody does who looks at the squad as a whole and not at each hero:
/// towards the gate, and before it straight on.
sealed class KeyHolder : Component
{
    /// Seconds until he presses other keys.
    const double Reaction = 0.3;
    /// So near to its middle, the squad seems to stand before the gate.
    const float GateWidth = 1.7f, GateDepth = 3;
    const float Eighth = MathF.PI / 4;

    readonly PointerEvent thumb = new() { Position = new(Application.ScreenSize.Width / 2, Application.ScreenSize.Height * 0.16f) };
    readonly List<Vector3> way = [];
    double next;
    Vector2 keys;
    Vector3 last;

    protected override void WhenUpdated()
    {
        var hub = ServicesHub.Instance;
        if (hub.LevelService.ActiveLevelController is not { IsLevelCleared: true } level || hub.HeroesGroupService.Heroes.Count == 0)
            return;
        if (Clock.Time >= next)
        {
            var squad = hub.HeroesGroupService.AveragePosition;
            keys = Choose(squad, level.LevelExitPoint, isHeldUp: Vector3.Distance(squad, last) < 0.1f);
            (last, next) = (squad, Clock.Time + Reaction);
        }
        hub.EventsService.InputEvents.PointerDown(thumb);
        hub.EventsService.InputEvents.ChangeDirectionJoystick(keys);
    }

    Vector2 Choose(Vector3 squad, Vector3 gate, bool isHeldUp)
    {
        if (MathF.Abs(gate.X - squad.X) < GateWidth && gate.Z - squad.Z < GateDepth)
            return Vector2.UnitY;
        Walking.FindPath(squad, gate, way);
        foreach (var turn in way)
            if (new Vector2(turn.X - squad.X, turn.Z - squad.Z) is var ahead && ahead.Length() > 0.3f)
            {
                float angle = MathF.Atan2(ahead.Y, ahead.X) / Eighth, pressed = MathF.Round(angle);
                // Along a wall, the next best keys lead on.
                if (isHeldUp)
                    pressed += angle > pressed ? 1 : -1;
                return new(MathF.Cos(pressed * Eighth), MathF.Sin(pressed * Eighth));
            }
        return Vector2.UnitY;
    }
}
