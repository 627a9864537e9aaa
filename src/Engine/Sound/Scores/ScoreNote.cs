namespace Brakkel.Engine;

/// Start and length are seconds, the volume is in dB.
sealed record ScoreNote(ScoreTrack Track, double Start, double Held, int Tone, double Volume);
