namespace Brakkel.Battle.Effects;

/// <summary>A zone handler whose buff can be replaced by the spell that creates the zone.</summary>
public interface IContinuousBuffZoneHandler
{
    void SetBuffProto(IBuff buff);
}
