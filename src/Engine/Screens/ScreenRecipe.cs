namespace Brakkel.Engine;

/// <summary>Creates a view, an item, or a part of one.</summary>
sealed class ScreenRecipe(ScreenPart part, string[]? example = null) : Recipe
{
    bool isKnown;

    public override string Name => part.Name;

    protected override SceneObject Build()
    {
        var made = new ScreenBuilder(example, reports: !isKnown).Build(part);
        isKnown = true;
        return made;
    }
}
