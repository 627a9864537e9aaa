namespace Brakkel.Composition;

/// The effect, or the effects to draw from, that a character plays for one occasion.
public struct VfxInfo
{
    public VfxType type;
    public bool IsMultipleEffects;
    public string vfxId;
    public List<string> vfxIds;
    public float timerOfAdding;

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;
}
