namespace Modules.Orvel.Pipeline;

/// When a task runs although an earlier one has failed, or the pipeline was cancelled. While all is well, every task runs.
[Flags]
public enum PipelineTaskRunCase { None = 0, OnSuccess = 1, OnFailure = 2, OnCancel = 4, Always = OnSuccess | OnFailure | OnCancel }
