using System.Numerics;
using Brakkel.Composition;

namespace Brakkel.Meta;

static class BoosterVfx
{
    /// <summary>Plays an effect, which is removed together with the room. Plays nothing when no id is set.</summary>
    public static void PlayInLevel(string vfx, Vector3 position) =>
        ServicesHub.Instance.VfxService.PlayVFX(vfx, ServicesHub.Instance.LevelService.ActiveLevelController?.LevelChildContainer, position, checkAll: true);
}
