using Brakkel.Engine;
using Http;
using NSubstitute;

namespace Brakkel.Tests;

public class RetryTests : GameTest
{
    /// <summary>A request that is answered with these codes, one after the other.</summary>
    sealed class Server(params int[] codes) : IHttpOperation<IHttpGetResponse>
    {
        public int Sent;

        public Task<IHttpGetResponse> SendAsync(CancellationToken cancellationToken)
        {
            var response = Substitute.For<IHttpGetResponse>();
            response.ResponseCode.Returns(codes[Sent++]);
            return Task.FromResult(response);
        }
    }

    static readonly Dictionary<string, Func<Server, IHttpOperation<IHttpGetResponse>>> repeaters = new()
    {
        ["uniform"] = server => server.AddUniformRepeater().SetDelay(10),
        ["uniform without end"] = server => server.AddUniformRepeater().SetDelay(10).MakeInfinity(),
        ["incremental"] = server => server.AddIncrementalRepeater().SetBaseDelay(10),
        ["incremental up to 15, without end"] = server => server.AddIncrementalRepeater().SetBaseDelay(10).SetMaxDelay(15).MakeInfinity(),
    };

    [Theory]
    [InlineData("uniform", new[] { 500, 503 }, "10")]
    [InlineData("uniform", new[] { 404, 200 }, "10")]
    [InlineData("uniform", new[] { 0 }, "")]
    [InlineData("incremental", new[] { 304 }, "")]
    [InlineData("uniform without end", new[] { 500, 500, 500, 399 }, "10 10 10")]
    [InlineData("incremental", new[] { 500, 500, 502 }, "10 20")]
    [InlineData("incremental up to 15, without end", new[] { 500, 500, 500, 200 }, "10 15 15")]
    public void Refused_requests_are_sent_again_after_a_while(string repeater, int[] codes, string delays)
    {
        var server = new Server(codes);
        Assert.Equal(codes[^1], Frames.Await(repeaters[repeater](server).SendAsync()).ResponseCode);
        Assert.Equal(codes.Length, server.Sent);
        Assert.Equal(delays.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(d => $"[BaseRepeater] Retry to perform operation in {d} milliseconds."), Logged);
    }

    [Fact]
    public void Without_a_network_nothing_is_sent_until_there_is_one()
    {
        Internet.Pretend(InternetAccess.None);
        var server = new Server(200);
        var waiting = server.AddInternetReachabilityWaiter().SendAsync();
        GameLoop.Frame();
        Assert.Equal(0, server.Sent);
        Internet.Pretend(InternetAccess.Mobile);
        Assert.Equal(200, Frames.Await(waiting).ResponseCode);
    }
}
