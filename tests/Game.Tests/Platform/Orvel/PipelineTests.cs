using Modules.Orvel.Pipeline;

namespace Brakkel.Tests.Orvel;

public class PipelineTests : GameTest
{
    sealed class Step(string name, PipelineTaskRunCase runCase = PipelineTaskRunCase.None, Exception? error = null) : IPipelineTask<List<string>>
    {
        public PipelineTaskRunCase RunCase => runCase;
        public PipelineTaskStatus Status => PipelineTaskStatus.None;
        public void Prepare(IPipeline pipeline) => ((IPipeline<List<string>>)pipeline).Context.Add($"prepare {name}");

        public Task<PipelineTaskStatus> ExecuteAsync(IPipeline pipeline, List<string> context)
        {
            context.Add(name);
            return error is null ? Task.FromResult(PipelineTaskStatus.Succeeded) : throw error;
        }
    }

    readonly List<string> heard = [];

    [Theory]
    [InlineData(false, false, "a b after always", PipelineStatus.Succeeded)]
    [InlineData(true, false, "a b after always", PipelineStatus.Failed)]
    [InlineData(false, true, "always", PipelineStatus.Canceled)]
    public async Task Tasks_run_in_turn_and_after_a_mishap_only_those_for_it(bool isFailing, bool isCancelled, string expected, PipelineStatus status)
    {
        ExpectErrors("out of ink");
        var error = isFailing ? new InvalidOperationException("out of ink") : null;
        var pipeline = PipelineBuilder.Create(heard).AddTask(new Step("a")).AddTask(new Step("b", error: error))
            .AddTask(new Step("after", PipelineTaskRunCase.OnFailure)).AddTask(new Step("always", PipelineTaskRunCase.Always)).Build();
        if (isCancelled)
            pipeline.Cancel();
        Assert.Equal(status, await pipeline.ExecuteAsync());
        Assert.Equal(["prepare a", "prepare b", "prepare after", "prepare always", .. expected.Split(' ')], heard);
        Assert.Equal(isFailing ? 1 : 0, pipeline.Exceptions.InnerExceptions.Count);
        await Assert.ThrowsAsync<InvalidOperationException>(pipeline.ExecuteAsync);
    }

    [Fact]
    public void Pipelines_wait_for_each_other()
    {
        foreach (string name in (string[])["a", "b", "c"])
        {
            var pipeline = PipelineBuilder.Create(heard).AddTask(new Step(name)).BuildAndSubmit();
            Assert.Throws<InvalidOperationException>(() => PipelineExecutor.Instance.Add(pipeline));
        }
        Frames.Until(() => !PipelineExecutor.Instance.IsRunning);
        Assert.Equal(["prepare a", "a", "prepare b", "b", "prepare c", "c"], heard);
        Assert.Equal(["Executor: Started.", "Executor: Finished."], Logged);
    }
}
