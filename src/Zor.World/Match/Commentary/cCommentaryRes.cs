namespace Zor.World;

/// <summary>What the commentary bar shows: its line, which can be empty, its colours, and whether they change places again and again.</summary>
public sealed record cCommentaryRes(string text, Colour bar, Colour ink, bool flashing);
