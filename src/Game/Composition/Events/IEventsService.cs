using Brakkel.Offer.Events;
using MainScene.Models.Event;

namespace Brakkel.Events;

/// Where the parts of the game tell each other what happens, without knowing each other. One group for each field.
///
/// Streams end with their subscription: tie it to its owner. Handlers of plain events must be removed. A handler added while
/// an event is being told waits for the next one; of a plain event, one removed meanwhile still hears this one.
public interface IEventsService
{
    LevelEvents LevelEvents { get; }
    CharacterExperienceEvents CharacterExperienceEvents { get; }
    InputEvents InputEvents { get; }
    PlayerEvents PlayerEvents { get; }
    CharacterEvents CharacterEvents { get; }
    CharacterUltimateEvents CharacterUltimateEvents { get; }
    MessageEvents MessageEvents { get; }
    ComboEvents ComboEvents { get; }
    BulletsEvents BulletsEvents { get; }
    IndicatorEvents IndicatorEvents { get; }
    SquadBuffEvents SquadBuffEvents { get; }
    CardEvents CardEvents { get; }
    AnalyticsEvent AnalyticsEvent { get; }
    OfferEvents OfferEvents { get; }
    BoosterEvent BoosterEvents { get; }
    PvPEvents PvPEvents { get; }
    GuiEvents GuiEvents { get; }
}
