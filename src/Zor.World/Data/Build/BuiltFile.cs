namespace Zor.World;

/// <summary>A file of the built world, named relative to its folder, and how many records stand in it.</summary>
public readonly record struct BuiltFile(string Name, int Rows);
