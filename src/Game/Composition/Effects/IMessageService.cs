namespace Brakkel.Composition;

/// Shows the floating messages that are asked for through the message events.
public interface IMessageService;
