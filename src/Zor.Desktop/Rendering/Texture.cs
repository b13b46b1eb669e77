namespace Zor.Desktop;

/// <summary>A picture in the memory of the graphics card, with the smaller ones for the distance.</summary>
sealed record Texture(uint Id, int Width, int Height, long Bytes);
