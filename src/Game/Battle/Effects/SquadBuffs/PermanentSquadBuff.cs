using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Events;

namespace Brakkel.Battle.Effects;

/// A squad buff that changes the heroes themselves: those who are there when it is picked, and those who come later.
public abstract class PermanentSquadBuff
{
    /// What the buff raises, as each hero had it when he came.
    protected readonly Dictionary<ICharacterManager, float> baseStats = [];
    /// Who has something of an earlier level already.
    protected readonly HashSet<ICharacterManager> buffAppliedToCharacters = [];
    protected readonly IEventsService eventsService = ServicesHub.Instance.EventsService;

    protected void Clear()
    {
        baseStats.Clear();
        buffAppliedToCharacters.Clear();
    }

    protected bool IsAnyBuffApplied(ICharacterManager hero, SquadBuffBase? previous) => previous is not null && buffAppliedToCharacters.Contains(hero);

    /// As he is now, if he came before the level's buffs were reset.
    protected float GetBaseStat(ICharacterManager hero, float present) => baseStats.TryGetValue(hero, out float known) ? known : baseStats[hero] = present;
}
