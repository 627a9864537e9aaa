using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>How much mana a spell costs, depending on the room or on the number of spells used so far.</summary>
public class ManaData : DataAsset
{
    ManaProgressType progressType;
    /// <summary>The mana by room. Rooms count from 1 here.</summary>
    SortedDictionary<int, float> maxManaForLevels = [];
    List<float> maxManaForUses = [];

    public ManaProgressType ProgressType => progressType;

    /// <summary>Returns the mana for a room, counted from 0. A room without an entry costs as much as the last entry.</summary>
    public float GetMaxManaForRoom(int room) =>
        maxManaForLevels.Count == 0 ? 1
        : maxManaForLevels.TryGetValue(room + 1, out float mana) ? mana
        : maxManaForLevels.Last().Value;

    public float GetMaxManaForUse(int use) =>
        maxManaForUses.Count == 0 ? 1 : maxManaForUses[Math.Min(use, maxManaForUses.Count - 1)];
}
