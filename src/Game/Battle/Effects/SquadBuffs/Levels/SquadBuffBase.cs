using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>One level of a squad buff. Each kind of buff adds its own values.</summary>
public abstract class SquadBuffBase
{
    int level;
    Sprite? icon;

    public int Level => level;
    public Sprite? Icon => icon;

    /// <summary>The numbers that are inserted into the buff's description.</summary>
    public abstract object[] GetAllParamsToLocalization { get; }

    /// <summary>The key of the text that adds the unit where the numbers are shown without the description.</summary>
    public virtual string AmountKey => "squadBuff_percent";
}
