using System.Numerics;
using Brakkel.Composition;

namespace Brakkel.Meta;

static class BoosterVfx
{
    /// It goes with the room. An unset id plays nothing.
    public static void PlayInLevel(string vfx, Vector3 position) =>
        ServicesHub.Instance.VfxService.PlayVFX(vfx, ServicesHub.Instance.LevelService.ActiveLevelController?.LevelChildContainer, position, checkAll: true);
}
