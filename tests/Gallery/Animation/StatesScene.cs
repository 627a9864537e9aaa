using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>The same figure in each state of its animator, with the fades between them.</summary>
sealed class StatesScene : GalleryScene
{
    static readonly string[] parameters =
        ["isWalking", "attack", "hit", "charge", "dash", "rest", "aim", "roar", "victory", "land", "rise", "overkill", "countdown", "isDead", "isImpaled"];

    public override string Name => "Animation: states";

    public override void Open()
    {
        RoomSketch.Lawn(14, 20);
        for (int i = 0; i < parameters.Length; i++)
        {
            var place = new Vector3((i % 3 - 1) * 2.9f, 0, (2 - i / 3) * 2.9f);
            var figure = new SceneObject(parameters[i]).AddComponent<FigureRenderer>();
            figure.Figure = "warrior";
            (figure.Transform.Position, figure.Transform.EulerAngles) = (place, new(0, 165, 0));
            figure.SceneObject.AddComponent<Animator>();
            var change = figure.SceneObject.AddComponent<StateChange>();
            (change.Parameter, change.IsSwitch) = (parameters[i], parameters[i] == "isWalking");
            change.Label = new SceneObject("label").AddComponent<WorldText>();
            change.Label.Height = 0.2f;
            change.Label.Transform.Position = place - Vector3.UnitZ * 0.9f;
        }
        Look(new(0, 0.5f, -0.2f), 15.5f);
    }
}
