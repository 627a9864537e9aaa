using System.Text.Json;

namespace Brakkel.Engine;

/// Fills components of one template. A text may also name a child object, itself (".") or one of its components.
sealed class TemplateBinder(string file, SceneObject root) : FieldBinder(file)
{
    protected override object? Refer(string text, Type type)
    {
        var found = text == "." ? root.Transform : root.Transform.FindChild(text);
        if (found is null)
            return base.Refer(text, type);
        if (type == typeof(SceneObject))
            return found.SceneObject;
        return found.SceneObject.GetComponent(type) ?? throw new Unreadable($"'{text}' has no {type.Name}.");
    }

    /// Adds the components that the text lists; the fields of all are filled when all objects are there.
    public void Fill(SceneObject made, JsonElement components)
    {
        foreach (var entry in components.EnumerateObject())
            if (DataClasses.Find(entry.Name, typeof(Component)) is { } type && made.GetComponent(type) is { } component)
            {
                Fill(component, entry.Value, entry.Name);
                component.WhenFilled();
            }
    }
}
