using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Timings of the battle and the menu, in seconds, and other values of their animations.</summary>
public class GameTimingsData : DataAsset
{
    /// <summary>How much of the joystick's push takes effect, depending on how far it is pushed.</summary>
    Curve accelarationCurve = new();
    float appearFallDuration = 0.2f;
    float appearFallHeight = 15;
    Curve appearFallCurve = new();
    float finalPopupShowDelay = 1;
    float updateTargetsInterval = 0.1f;
    /// <summary>Whether the first enemies of a room wait until the player moves.</summary>
    bool showEnemiesAfterPlayerMove;
    float startSpawnDelay;
    float simpleAppearDelay = 0.1f;
    float enemiesAppearDelay = 0.1f;
    float enemiesAppearIndicationTime = 1;
    /// <summary>The time from an enemy's overkill until its body freezes. The body is removed `enemiesDeathAnimDuration` later.</summary>
    float enemiesDestroyDelay = 1;
    float enemiesDeathAnimDuration = 4;
    float enemiesAimShowDuration = 0.25f;
    float enemiesAimHideDelay = 0.2f;
    float afterHitImmunityTimer;
    float afterDeathImmunityTimer;
    float onHitShakeTime = 0.3f;
    int onHitShakeMoves = 3;
    float onHitShakeValue = 0.15f;
    float healthBarVisibilityTimer = 3;
    float cloudsHideTime = 1;
    Curve cloudsHideCurve = new();
    float delayShowHandIndicator = 5;
    bool isBounceEnabled;
    float bounceStrength = 0.1f;
    float bounceDuration = 0.2f;
    float bounceScaleAddition = 0.01f;
    float chainReactionForceMultiplier = 0.1f;
    float chainReactionMinForce = 100;
    bool isDissolveEnabled;
    float dissolveStartDelay = 1;
    float dissolveDuration = 2;
    float dissolveEdgeWidth = 0.1f;
    Curve dissolveCurve = new();
    float replaceCardFlyTime = 0.5f;
    Curve replaceCardFlyCurve = new();
    float replaceCardCardsListOffset = -520;
    Dictionary<DropLootType, DropLootParameters> dropLootParameters = [];

    public Curve AccelarationCurve => accelarationCurve;
    public float AppearFallDuration => appearFallDuration;
    public float AppearFallHeight => appearFallHeight;
    public Curve AppearFallCurve => appearFallCurve;
    public float FinalPopupShowDelay => finalPopupShowDelay;
    public float UpdateTargetsInterval => updateTargetsInterval;
    public bool ShowEnemiesAfterPlayerMove => showEnemiesAfterPlayerMove;
    public float StartSpawnDelay => startSpawnDelay;
    public float SimpleAppearDelay => simpleAppearDelay;
    public float EnemiesAppearDelay => enemiesAppearDelay;
    public float EnemiesAppearIndicationTime => enemiesAppearIndicationTime;
    public float EnemiesDestroyDelay => enemiesDestroyDelay;
    public float EnemiesDeathAnimDuration => enemiesDeathAnimDuration;
    public float EnemiesAimShowDuration => enemiesAimShowDuration;
    public float EnemiesAimHideDelay => enemiesAimHideDelay;
    public float AfterHitImmunityTimer => afterHitImmunityTimer;
    public float AfterDeathImmunityTimer => afterDeathImmunityTimer;
    public float OnHitShakeTime => onHitShakeTime;
    public float OnHitShakeValue => onHitShakeValue;
    public float HealthBarVisibilityTimer => healthBarVisibilityTimer;
    public float CloudsHideTime => cloudsHideTime;
    public Curve CloudsHideCurve => cloudsHideCurve;
    public float DelayShowHandIndicator => delayShowHandIndicator;
    public bool IsBounceEnabled => isBounceEnabled;
    public float BounceStrength => bounceStrength;
    public float BounceDuration => bounceDuration;
    public float BounceScaleAddition => bounceScaleAddition;
    public float ChainReactionForceMultiplier => chainReactionForceMultiplier;
    public float ChainReactionMinForce => chainReactionMinForce;
    public bool IsDissolveEnabled => isDissolveEnabled;
    public float DissolveStartDelay => dissolveStartDelay;
    public float DissolveDuration => dissolveDuration;
    public float DissolveEdgeWidth => dissolveEdgeWidth;
    public Curve DissolveCurve => dissolveCurve;
    public float ReplaceCardFlyTime => replaceCardFlyTime;
    public Curve ReplaceCardFlyCurve => replaceCardFlyCurve;
    public float ReplaceCardCardsListOffset => replaceCardCardsListOffset;

    public float OnHitShakeMoves => onHitShakeMoves;

    public DropLootParameters GetDropLootParameters(DropLootType type) => dropLootParameters[type];
}
