using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>An effect that an animation clip requests, and the name of the object below the character to which it is attached.</summary>
public readonly struct AnimationVfxDto(SceneObject effect, string vfxContainerName)
{
    public string VFXContainerName => vfxContainerName;
    public string VfxId { get; } = PathUtils.GetVfxIdByName(effect.Name);
}
