namespace Brakkel.UI;

public enum CardTabType { None, Heroes, Spells }
