using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.UI;

/// Gives a character its health bar.
public class HealthBarHandler : Component
{
    public HealthBar? HealthBar { get; private set; }

    public void Initialize(CharacterType type, ISkinHandler skin, int health, ICharacterManager character, IAssetServices assets, IEventsService events) { }
    public void Show(bool isShow) { }
}
