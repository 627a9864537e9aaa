namespace Modules.Orvel.Pipeline;

public enum PipelineTaskStatus { None, Succeeded, Failed, Canceled }
