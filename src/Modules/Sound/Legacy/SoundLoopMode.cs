namespace Brakkel.Sound.Legacy;

public enum SoundLoopMode { DoNotLoop, LoopSubitem, LoopSequence }
