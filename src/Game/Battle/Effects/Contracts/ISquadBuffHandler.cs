namespace Brakkel.Battle.Effects;

/// Gives one kind of squad buff to the squad.
public interface ISquadBuffHandler
{
    /// The first pick of a level begins the effect, later ones raise it.
    void ApplyBuff(SquadBuffBase entry);
    void Reset();
}
