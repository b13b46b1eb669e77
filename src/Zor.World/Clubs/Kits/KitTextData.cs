namespace Zor.World;

/// <summary>How a name or a number is printed on a kit.</summary>
/// <param name="secondary">The colour of its outline.</param>
/// <param name="outlineThickness">1 for the usual width.</param>
public readonly record struct KitTextData(Colour primary, Colour secondary, bool useOutline, float outlineThickness);
