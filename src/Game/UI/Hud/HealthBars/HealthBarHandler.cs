using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.UI;

/// <summary>Creates the health bar of a character.</summary>
public class HealthBarHandler : Component
{
    /// <summary>World units per interface unit, for a view that is 18 world units high.</summary>
    const float Scale = 18f / 1920;

    HealthBar? healthBar;

    public HealthBar? HealthBar => healthBar;

    public void Initialize(CharacterType characterType, ISkinHandler skin, int health, ICharacterManager character, IAssetServices assets, IEventsService eventsService)
    {
        string template = characterType == CharacterType.Hero ? AssetPaths.Common.HeroHealthBar : character.CharacterInfo switch
        {
            EnemyInfo { IsElite: true } => AssetPaths.Common.EliteHealthBar,
            EnemyInfo { IsBoss: true } => AssetPaths.Common.BossHealthBar,
            _ => AssetPaths.Common.EnemyHealthBar,
        };
        healthBar = assets.Ui.InstantiateHealthBar(AssetPaths.Common.GetCommonObjectPath(template), skin.HealthBarRoot);
        if (!healthBar.Exists())
            return;
        healthBar.Transform.LocalScale = new(Scale);
        healthBar.Initialize(health, character);
        if (characterType == CharacterType.Enemy)
            eventsService.CharacterEvents.OnSpawnEnemy.Take(1).Subscribe(_ => healthBar.SceneObject.IsActive = true).AddTo(this);
    }

    /// <summary>Shows the health bar, or hides it until the character's health changes next.</summary>
    public void Show(bool isShow)
    {
        if (healthBar.Exists())
            healthBar.SetBarActive(isShow, isShow);
    }
}
