namespace Zor.Tools;

/// <summary>A text key, and the place in the sources where it is used.</summary>
public readonly record struct UsedKey(string Key, string File, int Line);
