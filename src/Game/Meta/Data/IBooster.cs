namespace Brakkel.Meta;

/// What a booster does. Content names the kind.
public partial interface IBooster;
