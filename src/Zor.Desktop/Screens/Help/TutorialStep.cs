namespace Zor.Desktop;

/// <summary>One page of a tutorial in the user's language: its text, what it points at, and where it stands.</summary>
public sealed record TutorialStep(string Text, TutorialPosition Position, IReadOnlyList<string>? HighlightPaths = null);
