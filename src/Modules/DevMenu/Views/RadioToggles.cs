using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A group of radio buttons, of which only one can be selected.</summary>
public class RadioToggles : Component, IItemList
{
    readonly List<RadioToggle> toggles = [];
    Transform place = null!;
    SceneObject template = null!;

    /// <summary>Raised with the index of the option that was selected, whether by the tester or by code.</summary>
    public event Action<int>? Chosen;

    void IItemList.TakeItems(Transform place, SceneObject template) => (this.place, this.template) = (place, template);

    public void SetOptions(IReadOnlyList<string> options)
    {
        while (toggles.Count < options.Count)
            Add(toggles.Count);
        while (toggles.Count > options.Count)
        {
            Scenery.Destroy(toggles[^1].SceneObject);
            toggles.RemoveAt(toggles.Count - 1);
        }
        for (int i = 0; i < options.Count; i++)
            toggles[i].Text.Text = Label.Plain(options[i]);
    }

    void Add(int index)
    {
        var made = Scenery.Instantiate(template, place).GetComponent<RadioToggle>()!;
        made.Toggle.SetSilently(false);
        made.Toggle.Group = SceneObject.GetOrAddComponent<ToggleGroup>();
        made.Toggle.Changed.Add(isOn =>
        {
            if (isOn)
                Chosen?.Invoke(index);
        });
        toggles.Add(made);
    }

    /// <summary>Selects an option. Does nothing if the index is invalid.</summary>
    public void SetToggleOn(int index)
    {
        if (index >= 0 && index < toggles.Count)
            toggles[index].Toggle.IsChecked = true;
    }
}
