/*
 * Carries the new music state to listeners after the switch changes.
 */
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Settings;

public sealed record MusicValueChanged(bool isOn) : IEvent;
