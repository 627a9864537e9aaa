using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>All kinds of projectiles, and the settings for how they stick in their targets.</summary>
public class BulletsData : DataAsset, IPoolData
{
    Dictionary<string, string> infoPathsByIdes = [];
    float minBulletHeightMultiplier;
    Vector2 distanceBorders;
    int maxPersistentBulletsOnLevel;
    Dictionary<BulletPierceTargetType, int> maxPersistentBulletsByTarget = [];
    BulletPierceRotationType pierceRotationType = BulletPierceRotationType.RandomInCurrentRotation;
    Vector2 rotationRandomBorders;
    float rotationToCenterFactor;
    float rotationBounceTime = 1;
    int poolCount;

    public float MinBulletHeightMultiplier => minBulletHeightMultiplier;
    public Vector2 DistanceBorders => distanceBorders;
    public int MaxPersistentBulletsOnLevel => maxPersistentBulletsOnLevel;
    public Dictionary<BulletPierceTargetType, int> MaxPersistentBulletsByTarget => maxPersistentBulletsByTarget;
    public BulletPierceRotationType PierceRotationType => pierceRotationType;
    public Vector2 RandomRotationBorders => rotationRandomBorders;
    public float RotationToCenterFactor => rotationToCenterFactor;
    public float RotationBounceTime => rotationBounceTime;
    public int PoolCount => poolCount;

    public string PoolName => nameof(BulletsData);
    public string[] BulletTypes => [.. infoPathsByIdes.Keys];
    public IReadOnlyCollection<string> GetTypes => BulletTypes;

    public string GetPath(string id) => GetBulletPath(id);
    public string GetBulletPath(string id) => infoPathsByIdes[id];
}
