using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Lets a character appear where it stands, after a short delay.</summary>
public sealed class SimpleAppearHandler(ICharacterManager manager, CharacterVfxsInfo? info) : Component, ICharacterAppearHandler
{
    bool wasCharacterShown;

    public void TryPerformAction(Action<ICharacterManager>? onComplete)
    {
        if (wasCharacterShown)
            return;
        wasCharacterShown = true;
        var root = manager.Root.Transform;
        root[0].SceneObject.IsActive = false;
        Tweens.After(DataHub.Instance.GameTimings.SimpleAppearDelay, () =>
        {
            root[0].SceneObject.IsActive = true;
            ServicesHub.Instance.VfxService.PlayVFX(info?.GetIdPathByType(VfxType.Spawn), null, root.Position, localScale: manager.SkinHandler.EffectsRoot.LocalScale);
            onComplete?.Invoke(manager);
        }, realTime: true).TiedTo(this);
    }
}
