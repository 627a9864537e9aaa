using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Lets a snowstorm rage around the squad at regular intervals.</summary>
public sealed class FrostFoxSquadBuffHandler : ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    /// <summary>The timer that starts or ends the storm.</summary>
    readonly SerialDisposable next = new();
    FrostFoxSquadBuff? frostFoxSquadBuff;
    SnowstormController? snowstormController;

    /// <summary>Starts the storm's timer. When the buff is raised later, only its values change and the timer continues.</summary>
    public void ApplyBuff(SquadBuffBase entry)
    {
        bool isRunning = frostFoxSquadBuff is not null;
        frostFoxSquadBuff = (FrostFoxSquadBuff)entry;
        if (isRunning || frostFoxSquadBuff.SnowstormController is not { } template)
            return;
        CreateSnowstormController(template);
        CreateActivateTimer();
    }

    void CreateSnowstormController(SnowstormController template)
    {
        snowstormController = Scenery.Instantiate(template, ServicesHub.Instance.LevelService.ActiveLevelController?.LevelChildContainer);
        snowstormController.SceneObject.IsActive = false;
    }

    void CreateActivateTimer() => next.Disposable = Streams.Timer(frostFoxSquadBuff!.ActivateInterval).Subscribe(_ => ActiveSnowstorm());

    void ActiveSnowstorm()
    {
        if (!snowstormController.Exists())
            return;
        var buff = frostFoxSquadBuff!;
        int damage = buff.NeedApplyDmg ? Numbers.Round(heroesGroupService.GetStatsForHero(buff.DamageFromHero).atk * buff.CoefficientApplyDmg) : 0;
        snowstormController.SceneObject.IsActive = true;
        snowstormController.Init(heroesGroupService.GroupRadius * buff.RadiusScalerCoefficient, damage, buff.NeedApplyDmg);
        next.Disposable = Streams.Timer(buff.LifeTime).Subscribe(_ => DeactivateSnowStorm());
    }

    void DeactivateSnowStorm()
    {
        snowstormController.Switch(false);
        CreateActivateTimer();
    }

    public void Reset()
    {
        frostFoxSquadBuff = null;
        next.Disposable = null;
        if (snowstormController.Exists())
            Scenery.Destroy(snowstormController.SceneObject);
        snowstormController = null;
    }
}
