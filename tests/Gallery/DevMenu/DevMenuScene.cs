using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tools.DevMenu;

namespace Brakkel.Gallery;

/// The testers' menu over a running scene: F1 or four fingers open it.
sealed class DevMenuScene : GalleryScene
{
    public override string Name => "Tools: developer menu";

    public override void Open()
    {
        Scenes.Find("Rooms: meadow").Open();
        GameContent.Register();
        UaService.RegisterCustomWidget();
        var menu = DevContent.Instance;
        int game = menu.Tabs.AddTab(TabIcon.Cross), looks = menu.Tabs.AddTab(TabIcon.Image);
        var told = menu.AddWidget(new WidgetTextModel { Label = "Last change" }, game)!;
        menu.AddWidget(new SeparatorModel { Label = "Game" }, game);
        menu.AddFloatSlider("Speed", 0, 3, 1, speed => told.Description = $"speed {speed:0.0}", game);
        menu.AddWidget(new SliderModel { Label = "Enemies", Min = 1, Max = 20, Value = 5, WholeNumbers = true, onChange = count => told.Description = $"{count} enemies" }, game);
        menu.AddWidget(new TumblerModel { Label = "Heroes take no damage", Value = true, onChange = isOn => told.Description = isOn ? "safe" : "in danger" }, game);
        menu.AddWidget(new TumblerModel { Label = "Enemies stand still" }, game);
        menu.AddWidget(new DropdownModel { Label = "Hero", Options = ["Archer", "Warrior", "Healer"], Value = 1, onValueChange = hero => told.Description = hero }, game);
        menu.AddWidget(new ButtonModel { Label = "Ask", Button = "ASK", onClick = () => menu.Popup.Show("Перезапустите приложение, чтобы изменения вступили в силу", null) }, game);
        new UaCamera().CreateWidgets(menu, looks);
        new UaQuests().CreateWidgets(menu, looks);
        menu.SetActive(true);
    }
}
