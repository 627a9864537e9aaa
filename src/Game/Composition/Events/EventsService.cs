namespace Brakkel.Events;

/// <summary>The game's events. Their groups live as long as the program and serve all levels.</summary>
public sealed class EventsService : IEventsService
{
    public LevelEvents LevelEvents { get; } = new();
    public CharacterExperienceEvents CharacterExperienceEvents { get; } = new();
    public InputEvents InputEvents { get; } = new();
    public PlayerEvents PlayerEvents { get; } = new();
    public CharacterEvents CharacterEvents { get; } = new();
    public CharacterUltimateEvents CharacterUltimateEvents { get; } = new();
    public MessageEvents MessageEvents { get; } = new();
    public ComboEvents ComboEvents { get; } = new();
    public BulletsEvents BulletsEvents { get; } = new();
    public IndicatorEvents IndicatorEvents { get; } = new();
    public SquadBuffEvents SquadBuffEvents { get; } = new();
    public CardEvents CardEvents { get; } = new();
    public AnalyticsEvent AnalyticsEvent { get; } = new();
    public OfferEvents OfferEvents { get; } = new();
    public BoosterEvent BoosterEvents { get; } = new();
    public PvPEvents PvPEvents { get; } = new();
    public GuiEvents GuiEvents { get; } = new();
}
