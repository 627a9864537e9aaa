namespace Brakkel.Engine;

/// A part of a texture: red, green, blue, alpha, with the colours multiplied by alpha; first row on top.
public readonly record struct TexturePiece(int X, int Y, int Width, int Height, byte[] Pixels);
