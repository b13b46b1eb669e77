namespace Zor.Tools;

/// <summary>What translators should know about a text, from content/texts/notes.json.</summary>
/// <param name="Length">How many letters there is room for.</param>
/// <param name="Same">Whether the text may be the same as in English.</param>
/// <param name="Gaps">Further placeholders that translations can use instead of the English ones.</param>
public sealed record TextNote(string Note = "", int Length = 0, bool Same = false, IReadOnlyList<string>? Gaps = null);
