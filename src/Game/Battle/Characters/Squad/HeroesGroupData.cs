using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Battle.Characters;

/// <summary>The settings for how the squad moves together, how it aims, and how it is formed from cards.</summary>
public class HeroesGroupData : DataAsset
{
    float groupRotationSpeed = 0.06f;
    float distanceToCatchUp = 7;
    float catchUpDoneDistance = 1;
    float catchUpSpeedMultiplier = 1.15f;
    float heroRadiusExpansion;
    float slotAttractionPower = 1;
    float maxSlotAttraction = 1;
    float slotAttractionThreshold;
    float leadHeroInfluence = 1;
    bool useDynamicSpeed;
    bool rotateOnChangeDirectionOnly = true;
    float timeAfterChange;
    float thresholdAngle;
    float emptyZone;
    Vector2 shootingDelayRange = new(0, 1);
    bool useGroupTarget;
    float distancePriorityMultiplier = 0.75f;
    float anglePriorityMultiplier = 0.1f;
    float directionPointDistance = 5;
    bool canShootOnRun;
    int minHeroesCardsInDeck;
    int maxHeroesCardsInDeck;
    bool showHeroCardInSpellsPopup;
    int maxHeroesCardsInSpells;
    bool dontCountDeadSquads;
    Dictionary<CardRarity, int> fakeCards = [];
    List<HeroesCard> defaultPartyCards = [];
    int initialFullCardPacksCount;
    bool reuseCards;
    float multiplierToReduceProbabilitiesCardAppear = 0.15f;

    public float GroupRotationSpeed => groupRotationSpeed;
    public float DistanceToCatchUp => distanceToCatchUp;
    public float CatchUpDoneDistance => catchUpDoneDistance;
    public float CatchUpSpeedMultiplier => catchUpSpeedMultiplier;
    public float HeroRadiusExpansion => heroRadiusExpansion;
    public float SlotAttractionPower => slotAttractionPower;
    public float MaxSlotAttraction => maxSlotAttraction;
    public float SlotAttractionThreshold => slotAttractionThreshold;
    public float LeadHeroInfluence => leadHeroInfluence;
    public bool UseDynamicSpeed => useDynamicSpeed;
    public bool RotateOnChangeDirectionOnly => rotateOnChangeDirectionOnly;
    public float TimeAfterChange => timeAfterChange;
    public float ThresholdAngle => thresholdAngle;
    public float EmptyZone => emptyZone;
    public Vector2 ShootingDelayRange => shootingDelayRange;
    public bool UseGroupTarget => useGroupTarget;
    public float DistancePriorityMultiplier => distancePriorityMultiplier;
    public float AnglePriorityMultiplier => anglePriorityMultiplier;
    public float DirectionPointDistance => directionPointDistance;
    public bool CanShootOnRun => canShootOnRun;
    public int MinHeroesCardsInDeck => minHeroesCardsInDeck;
    public int MaxHeroesCardsInDeck => maxHeroesCardsInDeck;
    public bool ShowHeroCardInSpellsPopup => showHeroCardInSpellsPopup;
    public int MaxHeroesCardsInSpells => maxHeroesCardsInSpells;
    public bool DontCountDeadSquads => dontCountDeadSquads;
    public Dictionary<CardRarity, int> FakeCards => fakeCards;
    public int InitialFullCardPacksCount => initialFullCardPacksCount;
    public bool ReuseCards => reuseCards;
    public float MultiplierToReduceProbabilitiesCardAppear => multiplierToReduceProbabilitiesCardAppear;

    /// <summary>The hero cards of a new player, and the number of each.</summary>
    public Dictionary<string, int> DefaultPartyCards
    {
        get
        {
            var cards = new Dictionary<string, int>();
            foreach (var card in defaultPartyCards)
                cards.TryAdd(card.HeroId, card.Count);
            return cards;
        }
    }

    public class HeroesCard
    {
        [Names(Named.Hero)] string hero = "";
        int count;

        public int Count => count;

        public string HeroId => hero;

        public static string[] CardsIds => DataHub.Instance.Heroes.AllIds;
    }
}
