namespace Brakkel.Composition;

/// <summary>Shows floating messages when the message events ask for them.</summary>
public interface IMessageService;
