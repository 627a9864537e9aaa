using Brakkel.Platform;

namespace Brakkel.Composition;

public readonly record struct SignalDelayExpired(DelayVo DelayVo);
