namespace Zor.Tools;

/// <summary>What translators should know about a text, from content/texts/notes.json.</summary>
/// <param name="Length">So many letters have room.</param>
/// <param name="Same">It may read as in English.</param>
/// <param name="Gaps">Other gaps that are filled too, and that a language can use in place of the English ones.</param>
public sealed record TextNote(string Note = "", int Length = 0, bool Same = false, IReadOnlyList<string>? Gaps = null);
