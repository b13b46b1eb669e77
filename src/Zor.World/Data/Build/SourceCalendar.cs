namespace Zor.World;

/// <summary>The model season of some continents as written in calendars/*.json.</summary>
public sealed class SourceCalendar
{
    public List<int> Continents { get; init; } = [];

    /// <summary>The Saturday of the first round.</summary>
    public DateTime First { get; init; }

    /// <summary>The Saturday on which the leagues end.</summary>
    public DateTime Last { get; init; }

    /// <summary>Leagues that end on another Saturday.</summary>
    public Dictionary<int, DateTime> Ends { get; init; } = [];

    /// <summary>Thursdays from which nobody plays until Monday is over, so that national teams can meet.</summary>
    public List<DateTime> Windows { get; init; } = [];

    /// <summary>Days besides Wednesdays on which leagues play in the middle of a week.</summary>
    public List<DateTime> MoreMidweeks { get; init; } = [];

    /// <summary>Countries whose fans go to football at Christmas.</summary>
    public List<string> PlayAtChristmas { get; init; } = [];

    /// <summary>Countries whose fans stay at home at Christmas.</summary>
    public List<string> RestAtChristmas { get; init; } = [];

    /// <summary>How many rounds leagues with free weekends play in the middle of a week all the same.</summary>
    public int Midweeks { get; init; }

    /// <summary>Leagues with free weekends rest around this day.</summary>
    public DateTime Pause { get; init; }

    public List<SourceTransferWindow> TransferWindows { get; init; } = [];

    public CalendarRegion Region => CalendarRegion.Of(Continents[0]);

    /// <summary>Whether a midweek day of the model season falls on Christmas in the seasons that are played.</summary>
    public static bool IsAtChristmas(DateTime day) => day is { Month: 12, Day: >= 19 and <= 21 };

    public bool IsInWindow(DateTime day) => Windows.Exists(thursday => day >= thursday && day <= thursday.AddDays(4));
}
