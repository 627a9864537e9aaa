using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Fills the room with projectiles, one pattern after another. Each pattern belongs to a band of the shooter's health.
public sealed class BulletHellAttackSkill : BaseShootAttackSkill
{
    bool overrideBulletY;
    float bulletY;
    List<ShootPattern> shootPatterns = [];

    /// A copy goes on from here: a boss who summons in between would never get to his last patterns.
    int currentPatternIndex, currentShotRepeat;

    protected override void Shoot()
    {
        if (overrideBulletY)
            attackData.StartPosition.Y = bulletY;
        var pattern = shootPatterns[currentPatternIndex];
        for (int i = 0; i < pattern.ProjectilesCount; i++)
            DelayedShot(pattern, i);
        if (++currentShotRepeat > pattern.Repeats)
            FindNextPattern();
    }

    /// A volley goes on through the next attack, with that one's enemy and damage.
    void DelayedShot(ShootPattern pattern, int index)
    {
        if (Numbers.Approximately(pattern.BetweenShotsDelay, 0))
            PatternShot(pattern, index);
        else
            Tweens.After(pattern.BetweenShotsDelay * index, () => PatternShot(pattern, index), realTime: true);
    }

    /// In the middle of its own part of the angle.
    void PatternShot(ShootPattern pattern, int index)
    {
        if (WayToEnemy() is not { } way)
            return;
        float step = (float)pattern.ShootAngle / pattern.ProjectilesCount;
        float angle = step * 0.5f + step * index - pattern.ShootAngle * 0.5f + pattern.OffsetAngle + (0.5f - Luck.Value) * pattern.RandomizeAngle;
        ShootBullet((pattern.IgnoreHeroesPosition ? -Vector3.UnitZ : way).Turned(angle));
    }

    /// The next that fits the shooter's health; the same again when none does.
    void FindNextPattern()
    {
        float health = characterManager.StatsHandler.Health * 100f / characterManager.StatsHandler.MaxHealth;
        for (int i = 0; i < shootPatterns.Count; i++)
        {
            NextPattern();
            var pattern = shootPatterns[currentPatternIndex];
            if (pattern.MinHealth <= health && health <= pattern.MaxHealth)
                return;
        }
    }

    void NextPattern() => (currentPatternIndex, currentShotRepeat) = ((currentPatternIndex + 1) % shootPatterns.Count, 0);

    public sealed class ShootPattern
    {
        /// For designers.
        public string Name = "";
        public int ProjectilesCount;
        /// Degrees, like all its angles.
        public int ShootAngle;
        public int RandomizeAngle;
        public int OffsetAngle;
        /// Seconds of real time.
        public float BetweenShotsDelay;
        /// Shoots towards the viewer instead.
        public bool IgnoreHeroesPosition;
        /// Beyond the first volley.
        public int Repeats;
        /// Per cent.
        public int MinHealth;
        public int MaxHealth;
    }
}
