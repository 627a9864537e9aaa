namespace Modules.Sound.Legacy;

public enum SoundLoopMode { DoNotLoop, LoopSubitem, LoopSequence }
