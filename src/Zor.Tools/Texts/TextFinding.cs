namespace Zor.Tools;

/// <param name="IsError">
/// Whether it must be corrected. Otherwise the game still works, but shows an English text or one that may be cut off.
/// </param>
public sealed record TextFinding(string Key, string Fault, bool IsError)
{
    /// <summary>
    /// Whether the language lacks this text. That is certain, while texts that seem too long or use other words need a closer look.
    /// </summary>
    public bool IsMissing { get; init; }
}
