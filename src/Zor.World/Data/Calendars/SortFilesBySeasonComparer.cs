namespace Zor.World;

/// <summary>Orders files by the year that follows "season-" in their names.</summary>
public sealed class SortFilesBySeasonComparer : IComparer<string>
{
    private const string Mark = "season-";

    public int Compare(string? x, string? y) => YearOf(x!).CompareTo(YearOf(y!));

    private static int YearOf(string file)
    {
        string name = Path.GetFileName(file);
        return int.Parse(name.AsSpan(name.IndexOf(Mark, StringComparison.Ordinal) + Mark.Length, 4), CultureInfo.InvariantCulture);
    }
}
