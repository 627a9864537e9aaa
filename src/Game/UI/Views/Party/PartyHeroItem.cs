using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>One row of <see cref="PartyScreen"/>: a hero and the number of its cards.</summary>
public class PartyHeroItem : Component
{
    [Bound] Label role = null!;
    [Bound] Button increaseButton = null!, decreaseButton = null!;
    [Bound] Label counter = null!;
    string roleId = "", roleName = "";
    IDisposable? increases, decreases;

    /// <summary>Raised by all rows, with the id of the hero and +1 or -1.</summary>
    public static event Action<string, int>? OnChange;

    protected override void WhenEnabled()
    {
        StaticState.Register(static () => OnChange = null);
        increases = increaseButton.Clicked.Subscribe(_ => OnChange?.Invoke(roleId, 1));
        decreases = decreaseButton.Clicked.Subscribe(_ => OnChange?.Invoke(roleId, -1));
    }

    protected override void WhenDisabled()
    {
        increases?.Dispose();
        decreases?.Dispose();
    }

    public void SetId(string id) => roleId = id;

    public void SetRole(string roleName, int heroesCount)
    {
        this.roleName = roleName;
        WriteRole(heroesCount);
    }

    public void SetCount(int count, int heroesCount)
    {
        counter.Text = $"{count}";
        WriteRole(heroesCount);
    }

    void WriteRole(int heroesCount) => role.Text = $"{roleName} (x{heroesCount})";
}
