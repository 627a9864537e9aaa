using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// One level of a squad buff. Each kind has numbers of its own.
public abstract class SquadBuffBase
{
    public virtual int Level { get; }
    public virtual Sprite? Icon { get; }

    /// What its description tells in numbers.
    public abstract object[] GetAllParamsToLocalization { get; }
}
