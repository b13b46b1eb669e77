namespace Zor.Tools;

/// <param name="IsError">False for what the game can live with: it shows English, or a text that may be cut.</param>
public sealed record TextFinding(string Key, string Fault, bool IsError)
{
    /// <summary>The language has no such text. That is certain, while a text that is too long or has another word is a guess.</summary>
    public bool IsMissing { get; init; }
}
