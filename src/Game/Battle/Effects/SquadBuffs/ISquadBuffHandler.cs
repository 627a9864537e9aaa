namespace Brakkel.Battle.Effects;

/// Gives one kind of squad buff to the squad. It lives as long as the scene and rests between levels.
public interface ISquadBuffHandler
{
    /// The first pick of a level begins the effect, later ones raise it.
    void ApplyBuff(SquadBuffBase entry);
    /// The level is over.
    void Reset();
}
