namespace Zor.Desktop;

/// <summary>Shares a width out among columns; the heading and every row of a table go by the same one.</summary>
public sealed class ColumnLayout
{
    /// <summary>Room between two columns.</summary>
    public const double Gap = 16;

    /// <summary>So much more lies between figures that end at the right and words that begin at the left, which would read as one.</summary>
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

    /// <summary>The columns of words that follow one of figures.</summary>
    public IReadOnlySet<int> AfterFigures { get; init; } = new HashSet<int>();

    /// <summary>How far in a column its content begins.</summary>
    public double LeadOf(int column) => AfterFigures.Contains(column) ? Math.Min(Apart, widths[column]) : 0;

    /// <summary>0 for a column that there is no room for.</summary>
    public IReadOnlyList<double> Widths => widths;

    /// <summary>Fits the columns into a room. Whole priorities leave together, the highest first; the one kept and those of priority 0 never do. True when anything changed.</summary>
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
