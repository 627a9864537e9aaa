using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One item from a chest, with its texts and its glow.</summary>
sealed record ChestThing(UiViewChestCardSlotItem Item, string Name, string Count, string Kind, Color KindColor, VfxType Glow);
