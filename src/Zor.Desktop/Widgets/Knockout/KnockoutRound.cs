namespace Zor.Desktop;

/// <summary>A column of a knockout, from the top down.</summary>
/// <param name="When">The day or days on which it is played.</param>
public sealed record KnockoutRound(string Name, string When, IReadOnlyList<TieView> Ties);
