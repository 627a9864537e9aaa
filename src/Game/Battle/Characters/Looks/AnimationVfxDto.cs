using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// An effect that a clip asks for, and the object below the character that it belongs on.
public readonly struct AnimationVfxDto(SceneObject effect, string vfxContainerName)
{
    public string VFXContainerName => vfxContainerName;
    public string VfxId { get; } = PathUtils.GetVfxIdByName(effect.Name);
}
