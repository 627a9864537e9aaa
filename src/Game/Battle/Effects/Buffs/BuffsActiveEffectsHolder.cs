using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>The lasting visual effects on one character, at most one per name.</summary>
public sealed class BuffsActiveEffectsHolder
{
    readonly Dictionary<string, ShownEffect> effectNameToObject = [];

    public void AddActiveEffect(string effectName, SceneObject effect)
    {
        StopEffect(effectName);
        effectNameToObject[effectName] = new(effect);
    }

    public void StopEffect(string? name)
    {
        if (!string.IsNullOrEmpty(name) && effectNameToObject.Remove(name, out var effect))
            effect.End();
    }
}
