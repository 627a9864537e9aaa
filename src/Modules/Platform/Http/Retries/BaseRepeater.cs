using Brakkel.Engine;

namespace Http;

/// Sends again after an answer of 400 or more. When it gives up, the last answer is the result.
/// An operation that nobody answered (0) is not sent again.
public abstract class BaseRepeater<T>(IHttpOperation<T> operation) : IHttpPolicy<T> where T : IHttpResponse
{
    public virtual async Task<T> SendAsync(CancellationToken cancellationToken)
    {
        Reset();
        while (true)
        {
            var response = await operation.SendAsync(cancellationToken);
            if (response.ResponseCode < HttpResponseCode.BadRequest)
                return response;
            int delay = GetNextDelayTime();
            if (delay < 0)
                return response;
            Log.Info($"[BaseRepeater] Retry to perform operation in {delay} milliseconds.");
            await Task.Delay(delay, cancellationToken);
        }
    }

    /// Milliseconds; negative to give up.
    protected abstract int GetNextDelayTime();

    /// Before the first attempt.
    protected abstract void Reset();
}
