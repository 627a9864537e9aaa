using System.Globalization;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows the squad's power next to the power recommended for a level.</summary>
public class UiViewGroupPower : Component
{
    [Bound] Label groupPower = null!, enemiesPower = null!;
    [Bound] SceneObject normalEffect = null!, dangerEffect = null!;
    Color baseColor, normalTargetPowerColor, dangerCurrentPowerColor;
    float maxScaleForDanger = 1.5f, scaleDuration = 0.5f;
    Tween? animDanger;

    public int CachedGroupPower { get; private set; }
    public int CachedEnemiesPower { get; private set; }

    /// <summary>Updates both numbers. <see cref="MissionDangerType.None"/> leaves the colour as it is.</summary>
    public void Set(int groupPower, int enemiesPower, MissionDangerType missionDangerType)
    {
        (CachedGroupPower, CachedEnemiesPower) = (groupPower, enemiesPower);
        animDanger?.Kill();
        animDanger = null;
        this.groupPower.Transform.LocalScale = new(1);
        this.groupPower.Text = groupPower.ToString(CultureInfo.InvariantCulture);
        this.enemiesPower.Text = enemiesPower.ToString(CultureInfo.InvariantCulture);
        normalEffect.IsActive = missionDangerType == MissionDangerType.Normal;
        dangerEffect.IsActive = missionDangerType == MissionDangerType.Danger;
        if (missionDangerType != MissionDangerType.None)
            this.groupPower.Color = missionDangerType switch
            {
                MissionDangerType.Danger => dangerCurrentPowerColor,
                MissionDangerType.Normal => normalTargetPowerColor,
                _ => baseColor,
            };
        if (missionDangerType == MissionDangerType.Danger)
            animDanger = this.groupPower.Transform.ScaleTo(maxScaleForDanger, scaleDuration).Looped(-1, backAndForth: true).TiedTo(this);
    }
}
