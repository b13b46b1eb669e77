namespace Zor.World;

/// <summary>Continents whose seasons run side by side, and how the dates of their model season fall in later years.</summary>
public sealed class CalendarRegion
{
    /// <summary>The seasons for which calendars are checked. After 28 years the days of the week fall on the same dates again.</summary>
    public const int FirstSeason = 2023,
        LastSeason = FirstSeason + 27;

    /// <summary>Dates only ever move forward, so the model season lies before the first one that is played.</summary>
    private const int ModelYear = 2022;

    public static readonly CalendarRegion Europe = new("Europe", 7, new(2023, 7, 7, 14, 0, 0), 1, 5);
    public static readonly CalendarRegion Americas = new("Americas", 1, new(2023, 1, 13, 14, 0, 0), 2, 3);
    public static readonly CalendarRegion Asia = new("Asia", 3, new(2023, 3, 10, 14, 0, 0), 4, 6);

    private readonly int firstMonth;
    private readonly DateTime careerStart;

    private CalendarRegion(string name, int firstMonth, DateTime careerStart, params int[] continents)
    {
        Name = name;
        Continents = continents;
        this.firstMonth = firstMonth;
        this.careerStart = careerStart;
        ModelStart = new(ModelYear, firstMonth, 1);
    }

    public static IReadOnlyList<CalendarRegion> All => [Europe, Americas, Asia];

    public string Name { get; }

    public IReadOnlyList<int> Continents { get; }

    public DateTime ModelStart { get; }

    public DateTime ModelEnd => ModelStart.AddYears(1);

    public static CalendarRegion Of(int continent) => All.First(region => region.Continents.Contains(continent));

    /// <summary>
    /// The moment at which the matches of a season get their dates: the start of the career, and later the change of seasons.
    /// </summary>
    public DateTime SeasonStart(int year) => year == FirstSeason ? careerStart : new(year, firstMonth, 1, 1, 0, 0);

    public DateTime Project(DateTime date, int year) => Schedule.GetFutureYearDateWithSameDayOfWeek(date, SeasonStart(year));

    /// <summary>
    /// Whether a day of the model season always falls into the year that <paramref name="yearOf"/> gives for the season's id.
    /// </summary>
    public bool EndsInYearOf(DateTime day, Func<string, short> yearOf) =>
        Enumerable
            .Range(FirstSeason, LastSeason - FirstSeason + 1)
            .All(year => Project(day, year).Year == yearOf(firstMonth > 6 ? $"{year}/{year + 1}" : $"{year}"));

    /// <summary>
    /// The fewest days that ever lie between two dates of the model season. Around Christmas, matches move closer together.
    /// </summary>
    public int FewestDaysBetween(DateTime one, DateTime other)
    {
        int fewest = int.MaxValue;
        for (int year = FirstSeason; year <= LastSeason; year++)
            fewest = Math.Min(fewest, Math.Abs((Project(one, year) - Project(other, year)).Days));
        return fewest;
    }
}
