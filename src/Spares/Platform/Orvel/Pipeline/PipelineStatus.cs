namespace Modules.Orvel.Pipeline;

public enum PipelineStatus { None, WaitingToRun, Running, Succeeded, Failed, Canceled }
