using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>The effects of one kind of character, one entry per occasion.</summary>
public class CharacterVfxsInfo : DataAsset
{
    List<VfxInfo> vfxInfos = [];
    Dictionary<VfxType, VfxInfo>? vfxInfosDict;

    public Dictionary<VfxType, VfxInfo> GetVfxInfosDict() => vfxInfosDict ??= vfxInfos.ToDictionary(i => i.type);

    public string? GetIdPathByType(VfxType type) =>
        !GetVfxInfosDict().TryGetValue(type, out var info) ? null
        : info.IsMultipleEffects ? info.vfxIds is { Count: > 0 } ids ? ids[Luck.Range(0, ids.Count)] : null
        : info.vfxId;

    public float GetTimerByType(VfxType type) => vfxInfos.Find(i => i.type == type).timerOfAdding;
}
