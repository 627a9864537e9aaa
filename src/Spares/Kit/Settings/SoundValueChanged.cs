/*
 * Carries the new sound state to listeners after the switch changes.
 */
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Settings;

public sealed record SoundValueChanged(bool isOn) : IEvent;
