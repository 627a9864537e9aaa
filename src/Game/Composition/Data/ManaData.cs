using Brakkel.Engine;

namespace Brakkel.Composition;

/// How much mana a spell costs: by room, or by the spells used so far.
public class ManaData : DataAsset
{
    ManaProgressType progressType;
    /// By room, counted from 1.
    SortedDictionary<int, float> maxManaForLevels = [];
    List<float> maxManaForUses = [];

    public ManaProgressType ProgressType => progressType;

    /// Rooms without an entry cost as much as the last.
    public float GetMaxManaForRoom(int room) =>
        maxManaForLevels.Count == 0 ? 1
        : maxManaForLevels.TryGetValue(room + 1, out float mana) ? mana
        : maxManaForLevels.Last().Value;

    public float GetMaxManaForUse(int use) =>
        maxManaForUses.Count == 0 ? 1 : maxManaForUses[Math.Min(use, maxManaForUses.Count - 1)];
}
