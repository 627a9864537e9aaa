using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>The configuration of one kind of booster.</summary>
public class BoosterInfo
{
    public const string BoosterTitlePattern = "{0}_booster_title";
    public const string BoosterDescriptionPattern = "{0}_booster_description";

    string id = "";
    /// <summary>The number of uses per level.</summary>
    int limit;
    [AtLeast(0)] int price;
    Sprite? icon;
    /// <summary>The number of boosters in one purchase.</summary>
    int amountBooster;
    bool hasCooldown;
    float cooldownTime;
    IBooster? booster;

    public string Id => id;
    public int Limit => limit;
    public int Price => price;
    public Sprite? Icon => icon;
    public int AmountBooster => amountBooster;
    public bool HasCooldown => hasCooldown;
    public float CooldownTime => cooldownTime;
    public IBooster? Booster => booster;

    public string Title => string.Format(BoosterTitlePattern, id);
    public string Description => string.Format(BoosterDescriptionPattern, id);
}
