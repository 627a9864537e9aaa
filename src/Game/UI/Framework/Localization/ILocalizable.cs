namespace Brakkel.UI;

/// <summary>Implemented by views that have labels marked with <see cref="LocalizationAttribute"/>.</summary>
public interface ILocalizable;
