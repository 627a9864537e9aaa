namespace Brakkel.Battle.Effects;

/// Whoever lays the zone chooses the buff.
public interface IContinuousBuffZoneHandler
{
    void SetBuffProto(IBuff buff);
}
