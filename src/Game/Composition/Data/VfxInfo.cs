namespace Brakkel.Composition;

/// <summary>The effect that a character plays on one occasion, or the effects from which one is chosen at random.</summary>
public struct VfxInfo
{
    public VfxType type;
    public bool IsMultipleEffects;
    public string vfxId;
    public List<string> vfxIds;
    public float timerOfAdding;

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;
}
