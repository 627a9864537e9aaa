namespace Brakkel.UI;

/// Has labels that are marked with the keys of their texts.
public interface ILocalizable;
