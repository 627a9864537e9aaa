using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>The health bar of an enemy. After the enemy's death it shows how much damage the body can still take (overkill).</summary>
public class EnemyHealthBar : DynamicHealthBar
{
    [Bound] Image main = null!;
    [Bound] Image mainAnimated = null!;
    [Bound] Sprite mainSprite = null!;
    [Bound] Sprite overkillSprite = null!;
    [Bound] Color additionalMainColor;
    [Bound] Color additionalOverkillColor;
    bool isOverKillStarted;

    public override void Initialize(int health, ICharacterManager character)
    {
        base.Initialize(health, character);
        SwitchHpBars(showMain: true);
    }

    protected override void SubscribeOnEvents()
    {
        base.SubscribeOnEvents();
        var events = eventsService!.CharacterEvents;
        events.CharacterOverkillStarted.Where(c => c == manager).Subscribe(_ =>
        {
            isOverKillStarted = true;
            initHealth = currentHealth = ((EnemyInfo)manager.CharacterInfo).OverkillHeals;
            ResetBarPositions();
            UpdateHealthBarWidth();
            SwitchHpBars(showMain: false);
            SetBarVisibility(true);
        }).AddTo(this);
        events.OnOverKillDamaged.Where(d => isOverKillStarted && d.CharacterManager == manager).Subscribe(d =>
        {
            currentHealth -= d.Damage;
            UpdateProgressBar(isImmediate: false, animateMain: true, showBar: false);
        }).AddTo(this);
        events.CharacterOverkilled.Where(d => d.CharacterManager == manager).Subscribe(_ => SetBarVisibility(false)).AddTo(this);
    }

    public void SwitchHpBars(bool showMain)
    {
        if (showMain)
            ConfigureImage(main, mainSprite, additionalMainColor);
        else
            ConfigureImage(main, overkillSprite, additionalOverkillColor);
    }

    void ConfigureImage(Image image, Sprite sprite, Color color)
    {
        image.Sprite = sprite;
        mainAnimated.Color = color;
    }
}
