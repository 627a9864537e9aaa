using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// <summary>Makes the squad attack faster for the rest of the level.</summary>
public sealed class AttackSpeedSpell : SpellBase
{
    IBuff? attackSpeedBuff;
    string speedMultiplierDescriptor = "speed multiplier";

    public IBuff? AttackSpeedBuff => attackSpeedBuff;

    public override void Use(ICharacterManager hero, bool isReapply) => hero.BuffsHandler.AddBuff(null, attackSpeedBuff!, isReapply, addedBuffCount: 0);

    public override void SetRemoteData(SheetRow row) => (attackSpeedBuff as AttackSpeedBuff)?.SetParameters(row.GetPercentage(speedMultiplierDescriptor));
}
