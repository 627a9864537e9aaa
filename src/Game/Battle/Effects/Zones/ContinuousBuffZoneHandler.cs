using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>Gives a buff to characters that enter the zone, and removes it when they leave, even if another zone has given it as well.</summary>
public sealed class ContinuousBuffZoneHandler : IContinuousZoneHandler, IContinuousBuffZoneHandler
{
    readonly HashSet<ICharacterManager> appliedCharacterManagers = [];
    IBuff? buffPrototype;
    bool isReapply;

    public IBuff? BuffPrototype => buffPrototype;

    public void SetBuffProto(IBuff buff) => buffPrototype = buff;
    public void Initialize() { }
    public void HandleReApply(ICharacterManager characterManager) { }

    public void HandleApply(ICharacterManager characterManager)
    {
        if (buffPrototype is null)
            return;
        characterManager.BuffsHandler.AddBuff(characterManager, buffPrototype, isReapply, 0);
        appliedCharacterManagers.Add(characterManager);
    }

    public void HandleDisable(ICharacterManager characterManager)
    {
        if (appliedCharacterManagers.Remove(characterManager))
            characterManager.BuffsHandler.DisableBuff(buffPrototype!.BuffId);
    }

    public void Dispose()
    {
        foreach (var character in appliedCharacterManagers)
            if (character.Root.Exists())
                character.BuffsHandler.DisableBuff(buffPrototype!.BuffId);
        appliedCharacterManagers.Clear();
    }
}
