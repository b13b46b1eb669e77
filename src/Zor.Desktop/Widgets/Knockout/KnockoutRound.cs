namespace Zor.Desktop;

/// <summary>A round of a knockout competition, with its ties from the top down.</summary>
/// <param name="When">The day or days on which the round is played.</param>
public sealed record KnockoutRound(string Name, string When, IReadOnlyList<TieView> Ties);
