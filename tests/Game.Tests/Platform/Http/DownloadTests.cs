using Http;

namespace Brakkel.Tests;

public sealed class DownloadTests : GameTest
{
    readonly string folder = Directory.CreateTempSubdirectory("downloads").FullName;
    /// <summary>A server that returns the status in the path, such as "/404/name".</summary>
    readonly LocalServer server = new(static request => (int.Parse(request.RawUrl!.Split('/')[1]), "new"));
    readonly EngineHttpClient client;
    readonly DownloadingQueue queue;

    public DownloadTests()
    {
        client = new(server.Address);
        queue = new(client);
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    string Copy(string name)
    {
        string file = Path.Combine(folder, name);
        File.WriteAllText(file, "old");
        return file;
    }

    DownloadFileRequest Ask(string url, string? tag = null) => Enqueue(new(url, Copy(url.Split('/')[^1]), tag));

    DownloadFileRequest Enqueue(DownloadFileRequest request)
    {
        queue.Enqueue(request);
        return request;
    }

    [Theory]
    [InlineData(200, "new")]
    [InlineData(304, "old")]
    [InlineData(400, "old")]
    [InlineData(404, "old")]
    public void The_copy_at_hand_is_replaced_only_by_a_new_one(int status, string expected)
    {
        string file = Copy("file");
        var response = Frames.Await(client.DownloadFile($"/{status}/file", file).SendAsync());
        Assert.Equal((status, file), (response.ResponseCode, response.OutputPath));
        Assert.Equal(expected, File.ReadAllText(file));
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void Files_come_in_turn_each_with_its_own_tag()
    {
        var same = Ask("/304/a", "7");
        var fresh = Ask("/200/b");
        var broken = Ask("/500/c", "8");
        Assert.True(queue.InProgress);
        Assert.Equal([new(304, null, "7"), new(200, fresh.Path, "7"), new(500)], Frames.Await(Task.WhenAll(same.Task, fresh.Task, broken.Task)));
        Assert.Equal(["GET /304/a | 7", "GET /200/b", "GET /500/c | 8", "GET /500/c | 8"], server.Asked);
        Assert.False(queue.InProgress);
        Assert.Null(client.GetHeader("If-None-Match"));
    }

    [Fact]
    public void Whoever_has_cancelled_gets_no_file()
    {
        using var impatience = new CancellationTokenSource();
        var first = Ask("/200/a");
        var second = Enqueue(new("/200/b", Copy("b"), null, impatience.Token));
        impatience.Cancel();
        Assert.True(second.Task.IsCanceled);
        Frames.Await(first.Task);
        Frames.Until(() => !queue.InProgress);
        Assert.Equal(["GET /200/a"], server.Asked);
    }

    [Fact]
    public void A_cancelled_run_leaves_nothing_waiting_and_the_next_one_works()
    {
        using var silent = new LocalServer(static _ => (0, ""));
        using var run = new CancellationTokenSource();
        queue.SetExecutionCancellationToken(run.Token);
        var first = Ask(silent.Address + "/a");
        var second = Ask("/200/b");
        Assert.False(second.Task.IsCompleted);
        run.Cancel();
        Frames.Until(() => !queue.InProgress);
        Assert.True(first.Task.IsCanceled && second.Task.IsCanceled);
        Assert.Equal("old", File.ReadAllText(first.Path));

        queue.SetExecutionCancellationToken(CancellationToken.None);
        Assert.Equal(200, Frames.Await(Ask("/200/d").Task).ResponseCode);
    }
}
