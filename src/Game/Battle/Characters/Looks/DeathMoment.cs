using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Characters;

static class DeathMoment
{
    /// Tells once when the character's body may change: at its death, or when an enemy can no longer be hit after it.
    public static Observable<Unit> Of(ICharacterManager character)
    {
        var events = ServicesHub.Instance.EventsService.CharacterEvents;
        return character.CharacterInfo is EnemyInfo { IsOverkillEnabled: true, IsSkipOverkillAnimations: false }
            ? events.CharacterOverkilled.Where(d => d.CharacterManager == character).AsUnitObservable()
            : events.CharacterDied.Where(c => c == character).AsUnitObservable();
    }
}
