using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Helpers;

namespace Brakkel.Battle.Effects;

/// The lasting effects that are seen on one character, one for each name.
public sealed class BuffsActiveEffectsHolder
{
    readonly Dictionary<string, SceneObject> effectNameToObject = [];

    public void AddActiveEffect(string effectName, SceneObject effect)
    {
        StopEffect(effectName);
        effectNameToObject[effectName] = effect;
    }

    public void StopEffect(string? name)
    {
        if (!string.IsNullOrEmpty(name) && effectNameToObject.Remove(name, out var effect))
            SceneObjectPool.Deactivate(effect);
    }
}
