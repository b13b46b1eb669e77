namespace Zor.Desktop;

/// <summary>A player in the report of a scout or a coach, with what the user can do about him.</summary>
/// <param name="Actions">The possible actions, beginning with the most likely one.</param>
public sealed record ReportView(PlayerView Player, IReadOnlyList<(string Text, Action Press)> Actions);
