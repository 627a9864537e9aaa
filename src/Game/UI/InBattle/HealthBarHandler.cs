using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.UI;

/// Gives a character its health bar.
public class HealthBarHandler : Component
{
    /// Units of the world for one of the interface, in a picture 18 units high.
    const float Scale = 18f / 1920;

    public HealthBar? HealthBar { get; private set; }

    public void Initialize(CharacterType type, ISkinHandler skin, int health, ICharacterManager character, IAssetServices assets, IEventsService events)
    {
        string template = type == CharacterType.Hero ? AssetPaths.Common.HeroHealthBar : character.CharacterInfo switch
        {
            EnemyInfo { IsElite: true } => AssetPaths.Common.EliteHealthBar,
            EnemyInfo { IsBoss: true } => AssetPaths.Common.BossHealthBar,
            _ => AssetPaths.Common.EnemyHealthBar,
        };
        var canvas = RectTransform.New("Health bar", skin.HealthBarRoot);
        canvas.SceneObject.Add(new Canvas { IsInWorld = true });
        canvas.LocalScale = new Vector3(Scale);
        HealthBar = assets.Ui.InstantiateHealthBar(AssetPaths.Common.GetCommonObjectPath(template), canvas);
        if (!HealthBar.Exists())
            return;
        HealthBar.Initialize(health, character);
        if (type == CharacterType.Enemy)
            events.CharacterEvents.OnSpawnEnemy.Take(1).Subscribe(_ => HealthBar.SceneObject.IsActive = true).AddTo(this);
    }

    /// Hides it until the next change, or lets it be seen again.
    public void Show(bool isShow)
    {
        if (HealthBar.Exists())
            HealthBar.SetBarActive(isShow, isShow);
    }
}
