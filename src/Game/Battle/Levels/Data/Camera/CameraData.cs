using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>How the camera follows the squad, and when it shakes.</summary>
public class CameraData : DataAsset
{
    float maxFollowSpeed = 0.1f;
    float smoothTime = 0.3f;
    CameraPadding padding;
    bool enableDynamicDistance = true;
    bool useHeroesCount = true;
    float minDistance = 75;
    float maxDistance = 200;
    float zoomDuration = 1;
    float radiusToDistanceRatio = 25;
    float countToDistanceRatio = 5;
    ShakeSettings openDoorShakeSettings = new();
    ShakeSettings heroCriticalShakeSettings = new();
    ShakeSettings heroShootShakeSettings = new();
    ShakeSettings characterFellShakeSettings = new();
    ShakeSettings enemyOverkillShakeSettings = new();
    ShakeSettings stoneGroundHitShakeSettings = new();
    ShakeSettings boosterUseShakeSettings = new();
    Dictionary<string, CameraPreset> presets = [];
    string defaultPreset = "";

    public float FollowSpeed => maxFollowSpeed;
    public float SmoothTime => smoothTime;
    public CameraPadding Padding => padding;
    public bool EnableDynamicDistance => enableDynamicDistance;
    public bool UseHeroesCount => useHeroesCount;
    public float MinDistance => minDistance;
    public float MaxDistance => maxDistance;
    public float ZoomDuration => zoomDuration;
    public float RadiusToDistanceRatio => radiusToDistanceRatio;
    public float CountToDistanceRatio => countToDistanceRatio;
    public ShakeSettings OpenDoorShakeSettings => openDoorShakeSettings;
    public ShakeSettings HeroCriticalShakeSettings => heroCriticalShakeSettings;
    public ShakeSettings HeroShootShakeSettings => heroShootShakeSettings;
    public ShakeSettings CharacterFellShakeSettings => characterFellShakeSettings;
    public ShakeSettings EnemyOverkillShakeSettings => enemyOverkillShakeSettings;
    public ShakeSettings StoneGroundHitShakeSettings => stoneGroundHitShakeSettings;
    public ShakeSettings BoosterUseShakeSettings => boosterUseShakeSettings;
    public Dictionary<string, CameraPreset> Presets => presets;

    public CameraPreset DefaultPreset => presets[defaultPreset];
    public IEnumerable<string> presetIds => presets.Keys;
}
