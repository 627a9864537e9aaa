namespace Modules.Adverts;

/// <summary>An advert that the mediation has found. The revenue is in dollars.</summary>
public sealed record MaxAdInfo(string AdUnitIdentifier = "", string NetworkName = "", string CreativeIdentifier = "", string Placement = "", double Revenue = 0);
