namespace Modules.Orvel.Pipeline;

/// <summary>
/// Whether a task runs even if an earlier task has failed or the pipeline was cancelled. As long as neither has happened, every task runs.
/// </summary>
[Flags]
public enum PipelineTaskRunCase { None = 0, OnSuccess = 1, OnFailure = 2, OnCancel = 4, Always = OnSuccess | OnFailure | OnCancel }
