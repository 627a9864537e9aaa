/*
 * Receives one score from the device's JSON, matched by field name, until ScoreGpgs copies its
 * values.
 */
namespace Modules.Gpgs;

sealed class NativeScore
{
    public long score, timestampMillis;
    public string? displayScore, playerId;
    public long rank;

    public override string ToString() =>
        $"[NativeScore] {nameof(score)}={score}, {nameof(timestampMillis)}={timestampMillis}, {nameof(displayScore)}={displayScore}, {nameof(playerId)}={playerId}, {nameof(rank)}={rank}.";
}
