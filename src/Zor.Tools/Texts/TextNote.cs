namespace Zor.Tools;

/// <summary>What translators should know about a text, from content/texts/notes.json.</summary>
/// <param name="Length">So many letters have room.</param>
/// <param name="Same">It may read as in English.</param>
public sealed record TextNote(string Note = "", int Length = 0, bool Same = false);
