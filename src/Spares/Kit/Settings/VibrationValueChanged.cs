/*
 * Carries the new vibration state to listeners after the switch changes.
 */
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Settings;

public sealed record VibrationValueChanged(bool isOn) : IEvent;
