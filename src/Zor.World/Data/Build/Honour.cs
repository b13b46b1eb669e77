namespace Zor.World;

/// <summary>A title: who won it and when.</summary>
public readonly record struct Honour(SourceClub Club, int Year);
