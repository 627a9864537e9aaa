namespace Brakkel.Battle.Effects;

/// <summary>Applies one kind of squad buff. A handler exists as long as the scene and is used again in each level.</summary>
public interface ISquadBuffHandler
{
    /// <summary>Starts the buff when it is first picked in a level, and raises it at each later pick.</summary>
    void ApplyBuff(SquadBuffBase entry);
    /// <summary>Ends the buff. Called at the end of a level.</summary>
    void Reset();
}
