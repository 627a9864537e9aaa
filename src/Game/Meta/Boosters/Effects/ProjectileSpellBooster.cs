using Brakkel.Battle.Combat;
using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>A booster for which the first hero of the squad casts a spell.</summary>
public sealed class ProjectileSpellBooster : IBooster
{
    ProjectileSpell projectileSpell = new();

    public IBooster Copy() => new ProjectileSpellBooster { projectileSpell = projectileSpell };

    public void Use()
    {
        projectileSpell.Initialize();
        if (ServicesHub.Instance.HeroesGroupService.Heroes is [var first, ..])
            projectileSpell.SpellUsedFromCharacter(first);
        else
            projectileSpell.Use();
    }
}
