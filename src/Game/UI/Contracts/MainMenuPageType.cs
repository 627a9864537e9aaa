namespace Brakkel.UI;

public enum MainMenuPageType { None, Location, CardSelection, Shop, Farm, FakeScreen }
