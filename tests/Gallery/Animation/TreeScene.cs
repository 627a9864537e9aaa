using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Three guards on patrol. When the thief comes near, they stop whatever they are doing and attack.</summary>
sealed class TreeScene : GalleryScene
{
    const string guard = """
        { "root": { "repeat": { "selector": [
          { "if": { "task": "IsNear", "other": "robber", "distance": 2.6, "Target": "$Thief" }, "sequence": [
            { "task": "DoTrigger", "trigger": "attack", "seconds": 0.7 } ] },
          { "sequence": [
            { "task": "PickTarget" },
            { "task": "GoTo" },
            { "task": "DoTrigger", "trigger": "idle", "seconds": 0.8 } ] } ] } } }
        """;

    const string thief = """
        { "root": { "repeat": { "sequence": [{ "task": "PickTarget" }, { "task": "GoTo", "speed": 3.2 }] } } }
        """;

    public override string Name => "Trees: guards and a thief";
    public override float BestMoment => 6;

    public override void Open()
    {
        DataClasses.Register(typeof(TreeScene).Assembly);
        RoomSketch.Lawn(14, 16);
        Add("warrior", guard, new(-3, 0, 2));
        Add("spearman", guard, new(3, 0, 1));
        Add("hammer", guard, new(0, 0, -3));
        Add("robber", thief, Vector3.Zero);
        Look(new(0, 0.5f, 0), 13);
    }

    static void Add(string name, string tree, Vector3 place)
    {
        var figure = new SceneObject(name).AddComponent<FigureRenderer>();
        figure.Figure = name;
        figure.Transform.Position = place;
        figure.SceneObject.AddComponent<Animator>();
        figure.SceneObject.AddComponent<EventWords>();
        figure.SceneObject.AddComponent<BehaviourTree>().Plan = TreePlan.Parse(name, tree);
    }
}
