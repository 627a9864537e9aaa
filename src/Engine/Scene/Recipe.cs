namespace Brakkel.Engine;

/// How to make a scene object: a template's text, or a function.
/// Building gives a complete object that still sleeps; nothing on it has run yet.
public abstract class Recipe
{
    /// For messages: a resource path, usually.
    public abstract string Name { get; }

    protected abstract SceneObject Build();

    internal SceneObject Make()
    {
        var made = Build();
        made.Recipe = this;
        return made;
    }

    /// A recipe from code. The function gets a sleeping object and fills it.
    public static Recipe From(string name, Action<SceneObject> fill) => new ByCode(Scenery.Sleeping, name, fill);

    /// The same for the interface, with a rectangle.
    public static Recipe FromRect(string name, Action<SceneObject> fill) => new ByCode(Scenery.SleepingRect, name, fill);

    /// The template of this recipe: a sleeping object whose components can be read, and which can be instantiated.
    public SceneObject AsTemplate() => template ??= Make();
    SceneObject? template;

    sealed class ByCode(Func<string, SceneObject> make, string name, Action<SceneObject> fill) : Recipe
    {
        public override string Name => name;

        protected override SceneObject Build()
        {
            var made = make(name);
            fill(made);
            return made;
        }
    }
}
