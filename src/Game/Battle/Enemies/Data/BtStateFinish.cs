using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Defines when a state of an enemy's behaviour ends.</summary>
public class BtStateFinish : DataAsset
{
    BehaviourStateFinishType state = BehaviourStateFinishType.None;
    bool isRandomTimer;
    bool isOnceUsed;
    float radius;
    bool canCheckBehindWalls;
    string agroVFX = "";
    Vector2 randomRange;
    bool overrideDistance;
    float targetReachedDistance;
    float stateTime;
    float minimumDistance = 0.1f;
    float maximumDistance = 0.1f;
    bool shouldCheckSightTarget;

    public BehaviourStateFinishType State => state;
    public bool IsRandomTimer => isRandomTimer;
    public bool IsOnceUsed => isOnceUsed;
    public float Radius => radius;
    public bool CanCheckBehindWalls => canCheckBehindWalls;
    public string AgroVFX => agroVFX;
    public Vector2 RandomPercents => randomRange;
    public bool OverrideDistance => overrideDistance;
    public float DistanceToTarget => targetReachedDistance;
    public float StateTime => stateTime;
    public float MinimumDistance => minimumDistance;
    public float MaximumDistance => maximumDistance;
    public bool ShouldCheckSightTarget => shouldCheckSightTarget;

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;
}
