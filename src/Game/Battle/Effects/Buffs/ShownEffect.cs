using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// An effect that somebody plays and wants to end later. It may have ended by itself since, and serve somebody else by then:
/// only as long as it hangs where it was played it is still the same.
readonly struct ShownEffect(SceneObject? effect)
{
    readonly Transform? place = effect.Exists() ? effect.Transform.Parent : null;

    public void End()
    {
        if (effect.Exists() && effect.IsActive && effect.Transform.Parent == place)
            ServicesHub.Instance.VfxService.Deactivate(effect);
    }
}
