using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// Something that comes out of a chest, and the words and the glow that go with it.
sealed record ChestThing(UiViewChestCardSlotItem Item, string Name, string Count, string Kind, Color KindColor, VfxType Glow);
