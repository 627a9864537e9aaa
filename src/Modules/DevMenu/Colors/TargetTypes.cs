namespace Brakkel.Tools.DevMenu;

public enum TargetTypes { MaterialSet, LineRenderer, TrailRenderer, SpriteRenderer, UiGraphic }
