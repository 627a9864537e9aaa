namespace Brakkel.Engine;

/// What a template looks like that has no looks of its own in its file. What it has not is empty.
/// A figure on a block faces the viewer, as the block does: turn it by half a circle there.
public readonly record struct DrawnThing(string Figure = "", string Block = "", string Theme = "", string Effect = "");
