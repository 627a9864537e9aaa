using System.Globalization;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Shows the number of the next room above a gate, or that a boss waits there.</summary>
public sealed class GateSign : Component
{
    [Bound] Label text = null!;
    [Bound] SceneObject bossIcon = null!;

    public void SetNumber(int number)
    {
        text.Text = number.ToString(CultureInfo.InvariantCulture);
        Show(isBoss: false);
    }

    public void EnableBossIcon() => Show(isBoss: true);

    void Show(bool isBoss) => (text.SceneObject.IsActive, bossIcon.IsActive) = (!isBoss, isBoss);
}
