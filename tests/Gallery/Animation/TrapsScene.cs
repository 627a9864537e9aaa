using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>The moving things of a room: traps sleep and attack in turn, gates and chests open.</summary>
sealed class TrapsScene : GalleryScene
{
    static readonly (string Figure, float X, float Z, string[] Triggers)[] things =
    [
        ("gate", 0, 4.2f, ["openDoors", "idle"]),
        ("spikes-meadow", -2.4f, 1.2f, ["Sleep", "Attack"]), ("press-meadow", 0, 1.2f, ["Sleep", "Attack"]), ("vent-meadow", 2.4f, 1.2f, ["Sleep", "Attack"]),
        ("spikes-night", -2.4f, -1.2f, ["Sleep", "Attack"]), ("press-night", 0, -1.2f, ["Sleep", "Attack"]), ("vent-harbour", 2.4f, -1.2f, ["Sleep", "Attack"]),
        ("chest", -1.6f, -3.6f, ["open", "idle"]), ("med-kit", 0, -3.6f, ["attack", "hit"]), ("tnt-barrel", 1.6f, -3.6f, ["countdown", "attack"]),
    ];

    public override string Name => "Animation: traps and gates";
    public override float BestMoment => 1.75f;

    public override void Open()
    {
        RoomSketch.Lawn(12, 16);
        foreach (var (name, x, z, triggers) in things)
        {
            var figure = new SceneObject(name).AddComponent<FigureRenderer>();
            figure.Figure = name;
            (figure.Transform.Position, figure.Transform.EulerAngles) = (new(x, 0, z), new(0, 180, 0));
            figure.SceneObject.AddComponent<Animator>();
            figure.SceneObject.AddComponent<EventWords>();
            var switcher = figure.SceneObject.AddComponent<Switcher>();
            (switcher.Triggers, switcher.Every) = (triggers, 1.6f);
        }
        Look(new(0, 0.5f, 0), 13);
    }
}
