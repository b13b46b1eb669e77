namespace Zor.Desktop;

/// <summary>What a scout or a coach says of a player, and what can be done about it.</summary>
/// <param name="Actions">The first is the likeliest.</param>
public sealed record ReportView(PlayerView Player, IReadOnlyList<(string Text, Action Press)> Actions);
