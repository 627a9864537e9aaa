using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Attacks of a group. The leader shoots one needle for each hero in the group, in a few stages, from around the squad's centre.</summary>
public sealed partial class IceNeedlesAttackSkill
{
    /// <summary>The heroes of each stage. The list is reused by each attack.</summary>
    List<List<ICharacterManager>> stagesCache = [];

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group)
    {
        Begin();
        StartDischargeGroup(SetCharactersToStages(group, GetActualGroupStageCount(group)), new(enemyCharacterManager, targetPosition, damage, isCritical, layer));
    }

    void StartDischargeGroup(List<List<ICharacterManager>> stages, Shot shot)
    {
        for (int i = 0; i < stages.Count; i++)
        {
            int size = stages[i].Count;
            After(i * betweenSpawnStageDelayInGroup, () => SpawnStage(size, shot));
        }
    }

    int GetActualGroupStageCount(List<ICharacterManager> group) => Math.Min(group.Count, maxStagesCountGroup);

    /// <summary>Assigns one hero to each stage, and then the remaining heroes to the stages in turn, a random number at a time.</summary>
    List<List<ICharacterManager>> SetCharactersToStages(List<ICharacterManager> group, int count)
    {
        stagesCache.Clear();
        for (int taken = 0, turn = 0; taken < group.Count; turn++)
        {
            int run = 1;
            if (turn < count)
                stagesCache.Add([]);
            else
                run = Luck.Range(1, Math.Max(2, (int)MathF.Ceiling(characterCountMaxPercent * (group.Count - taken) * 0.01f)));
            stagesCache[turn % count].AddRange(group.GetRange(taken, run));
            taken += run;
        }
        return stagesCache;
    }

    void SpawnStage(int size, Shot shot)
    {
        for (int i = 0; i < size; i++)
            After(i * betweenSpawnProjectileDelayInGroup, () =>
            {
                if (SpawnProjectile(shot, GetBulletSpawnPointGroup(bulletsInProcess.Count)) is { } needle)
                    After(betweenAttackSpawnInGroup, () => needle.Activate(true));
            });
    }

    /// <summary>Returns where a needle appears: at the point on the leader's weapon, as if the leader stood in the squad's centre.</summary>
    Vector3 GetBulletSpawnPointGroup(int index)
    {
        var points = characterManager.SkinHandler.GetWeapon is { } weapon && weapon.Exists() ? weapon.GroupMultipleBulletPoints : [];
        var point = points.Count == 0 ? characterManager.SkinHandler.BulletOrigin : points[index % points.Count];
        return GetGroupAveragePosition() + point.Position - characterManager.Root.Transform.Position;
    }

    static Vector3 GetGroupAveragePosition() => ServicesHub.Instance.HeroesGroupService.AveragePosition.Flat();
}
