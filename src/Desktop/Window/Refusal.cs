namespace Brakkel.Desktop;

/// What the program cannot do for whoever has started it, said in a sentence. Any other exception is a fault of its own.
public sealed class Refusal(string message) : Exception(message);
