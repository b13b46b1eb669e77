namespace Zor.Desktop;

/// <summary>Divides a width among the columns of a table. The heading and all rows use the same object.</summary>
public sealed class ColumnLayout
{
    /// <summary>The space between two columns.</summary>
    public const double Gap = 16;

    /// <summary>
    /// The additional space between a column of numbers, which end at the right, and one of texts, which begin at the left. Otherwise, they
    /// would be read as one.
    /// </summary>
    private const double Apart = 12;

    private readonly IReadOnlyList<(double Width, int Priority, bool IsFixed)> wanted;
    private readonly double[] widths;
    private double room = -1;
    private int kept = -1;

    public ColumnLayout(IEnumerable<(double Width, int Priority, bool IsFixed)> columns)
    {
        wanted = [.. columns];
        widths = new double[wanted.Count];
    }

    /// <summary>The columns of texts that follow a column of numbers.</summary>
    public IReadOnlySet<int> AfterFigures { get; init; } = new HashSet<int>();

    /// <summary>How far from the left edge of a column its content begins.</summary>
    public double LeadOf(int column) => AfterFigures.Contains(column) ? Math.Min(Apart, widths[column]) : 0;

    /// <summary>The widths of the columns; 0 for a column that is left out.</summary>
    public IReadOnlyList<double> Widths => widths;

    /// <summary>
    /// Fits the columns into a width. If there is not enough room, all columns with the highest priority number are left out, then those
    /// with the next one. A column that must be kept and those of priority 0 always stay. Returns whether anything has changed.
    /// </summary>
    public bool Fit(double newRoom, int keptColumn = -1)
    {
        if (newRoom == room && keptColumn == kept)
            return false;
        (room, kept) = (newRoom, keptColumn);
        int worst = wanted.Count == 0 ? 0 : wanted.Max(column => column.Priority);
        while (worst > 0 && Need(worst) > room)
            worst--;
        double spare = room - Need(worst),
            shared = Shown(worst).Where(i => !wanted[i].IsFixed).Sum(i => wanted[i].Width);
        Array.Clear(widths);
        foreach (int i in Shown(worst))
            widths[i] = wanted[i].Width + (wanted[i].IsFixed || shared <= 0 ? 0 : spare * wanted[i].Width / shared);
        return true;
    }

    private IEnumerable<int> Shown(int worst) => Enumerable.Range(0, wanted.Count).Where(i => wanted[i].Priority <= worst || i == kept);

    private double Need(int worst) => Shown(worst).Sum(i => wanted[i].Width + Gap) - Gap;
}
