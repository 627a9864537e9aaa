using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// <summary>Makes the squad run faster for the rest of the level.</summary>
public sealed class MoveSpeedSpell : SpellBase
{
    IBuff? moveSpeedBuff;
    string speedMultiplierDescriptor = "speed multiplier";

    public IBuff? MoveSpeedBuff => moveSpeedBuff?.Copy();

    public override void Use(ICharacterManager hero, bool isReapply) => hero.BuffsHandler.AddBuff(null, moveSpeedBuff!, isReapply, addedBuffCount: 0);

    public override void SetRemoteData(SheetRow row) => (moveSpeedBuff as MoveSpeedBuff)?.SetParameters(row.GetPercentage(speedMultiplierDescriptor));
}
