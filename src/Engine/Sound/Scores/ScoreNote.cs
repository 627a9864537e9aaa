namespace Brakkel.Engine;

/// <summary>A single note of a track. Start and Held are in seconds, the volume is in dB.</summary>
sealed record ScoreNote(ScoreTrack Track, double Start, double Held, int Tone, double Volume);
