namespace Zor.Desktop;

/// <summary>A fixed label of a screen: where it stands and the key of its text.</summary>
/// <param name="Heading">Written the way that the theme writes captions; otherwise as the text has it.</param>
/// <param name="Second">Follows the first text after a dash.</param>
public readonly record struct ScreenLabel(string Path, string Key, bool Heading = true, string? Second = null);
