using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// One level of a squad buff. Each kind has numbers of its own.
public abstract class SquadBuffBase
{
    int level;
    Sprite? icon;

    public int Level => level;
    public Sprite? Icon => icon;

    /// What its description tells in numbers.
    public abstract object[] GetAllParamsToLocalization { get; }

    /// The text that gives them their unit where they stand alone.
    public virtual string AmountKey => "squadBuff_percent";
}
