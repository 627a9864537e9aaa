namespace Brakkel.Composition;

public interface IStateController;
