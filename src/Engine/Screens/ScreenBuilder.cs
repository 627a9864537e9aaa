using System.Numerics;

namespace Brakkel.Engine;

/// Turns the lines of a screen into scene objects. With an example's states it makes a picture: these states alone, and what
/// lists will hold, but no class. Otherwise all states are there, and the lines fill the fields of the classes they stand for.
sealed class ScreenBuilder(string[]? example, bool reports)
{
    /// For checks: told of every line's object.
    public Action<ScreenPart, SceneObject>? Made { get; init; }

    /// What surrounds a line while it is made.
    sealed record Around(ScreenPart Part, SceneObject Object, Vector2 Size, IReadOnlyList<FieldScope> Scopes, string[] States, SceneObject? Switch);

    public SceneObject Build(ScreenPart root)
    {
        var made = Scenery.SleepingRect(root.Name);
        var rect = (RectTransform)made.Transform;
        if (root.Block is { IsView: true } && root.Line.Kind == "view")
            rect.Fill();
        else
            ScreenPlace.Put(rect, root);
        Fill(root, made, [], example ?? ["normal"], null);
        made.IsActive = true;
        return made;
    }

    void Make(ScreenPart part, Around around)
    {
        var line = part.Line;
        if (example is null ? line.Is("example") : !part.IsIn(around.States))
            return;
        var made = new SceneObject(part.Name, new RectTransform(), around.Object.Transform);
        ScreenPlace.Put((RectTransform)made.Transform, part, around.Part, around.Size);
        Fill(part, made, around.Scopes, around.States, around.Switch);
        if (example is not null)
            return;
        made.Recipe = new ScreenRecipe(part);
        made.IsActive = part.IsIn(around.States);
        if (around.Switch is { } follows && !line.Has("field") && (line.Has("only") || line.Has("not")))
            follows.GetOrAddComponent<StateFollower>().Add(made, line.List("only"), line.List("not"));
    }

    void Fill(ScreenPart part, SceneObject made, IReadOnlyList<FieldScope> scopes, string[] states, SceneObject? follows)
    {
        var line = part.Line;
        // The parts of an item have its states; those of a block share the ones around.
        if (part.Block is { Class: not null } || line.Has("state"))
            states = line.Text("state") is { Length: > 0 } own ? own.Split(',') : part.Line.Kind == "use" ? ["normal"] : states;

        var looks = new ScreenLooks(made, part);
        try
        {
            looks.Add();
        }
        catch (ScreenFault fault)
        {
            part.Report(fault);
        }
        var binding = example is null ? new ScreenBinding(part, made, looks, scopes, reports) : null;
        if (binding is not null)
        {
            scopes = [.. binding.Bind(), .. scopes];
            if (made.GetComponent<Toggle>() is not null || made.GetComponent<Animator>() is not null)
                follows = made;
        }
        looks.AddTouch();

        bool isFilledByGame = example is null && line.Text("item") is { Length: > 0 };
        var around = new Around(part, looks.Inside, new(part.Width, part.Height), scopes, states, follows);
        if (!isFilledByGame)
            foreach (var child in part.Children)
                Make(child, around);
        looks.Finish(states);
        Made?.Invoke(part, made);
        binding?.Check();
    }
}
