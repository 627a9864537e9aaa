namespace Modules.DevMenu;

public enum TargetTypes { MaterialSet, LineRenderer, TrailRenderer, SpriteRenderer, UiGraphic }
