namespace Zor.Desktop;

/// <summary>Opens the comparison of two players.</summary>
public sealed record PlayerPair(int First, int Second);
