namespace Zor.World;

/// <summary>The values of each figure in a career, year by year.</summary>
public sealed class WorldFigures
{
    /// <summary>
    /// How many seasons are judged together. In the mean of a long career, something that slowly dies out would not be noticed.
    /// </summary>
    public const int SeasonsTogether = 5;

    private readonly Dictionary<WorldFigure, SortedDictionary<int, List<double>>> noted = [];

    public IEnumerable<int> Years => noted.Values.SelectMany(years => years.Keys).Distinct().Order();

    /// <summary>Notes a value of a year. Several values of the same year count with their mean.</summary>
    public void Note(WorldFigure figure, int year, double value)
    {
        if (!noted.TryGetValue(figure, out var years))
            noted[figure] = years = [];
        if (!years.TryGetValue(year, out var values))
            years[year] = values = [];
        values.Add(value);
    }

    /// <summary>The value of a year; null when none was noted.</summary>
    public double? Of(WorldFigure figure, int year) =>
        noted.GetValueOrDefault(figure)?.GetValueOrDefault(year) is { } values ? values.Average() : null;

    public IEnumerable<RunFinding> FindFaults(DateTime today)
    {
        foreach (var figure in WorldFigure.All.Where(noted.ContainsKey))
        foreach (var years in noted[figure].Chunk(SeasonsTogether))
            if (years.Average(year => year.Value.Average()) is var mean && !figure.IsInRange(mean, years.Length))
                yield return new RunFinding(
                    today,
                    $"{figure.Name}, {years[0].Key} to {years[^1].Key}: {figure.Text(mean)}, not {figure.Text(figure.Least)} to {figure.Text(figure.Most)}"
                );
    }
}
