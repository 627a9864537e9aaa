namespace Modules.DevMenu;

/// <summary>The built-in texts of the menu. They are not translated, like the rest of the menu.</summary>
static class Labels
{
    public const string Color = "Цвет", Preset = "Пресет", Target = "Целевой объект", Parameter = "Параметр", ColorScheme = "Цветовая схема",
        LocalPosition = "Локальная позиция", LocalRotation = "Локальный поворот", LocalScale = "Локальный масштаб",
        ReloadMessage = "Перезапустите приложение, чтобы изменения вступили в силу",
        ResetAbTest = "Сбросить привязку", Reset = "Сбросить", AbTestGroup = "Группа AB тестов", UseTestUrl = "Использовать тестовый URL",
        TransparencySlider = "Прозрачность меню", DataControl = "Управление данными", SaveButton = "Сохранить", LoadButton = "Загрузить";
}
