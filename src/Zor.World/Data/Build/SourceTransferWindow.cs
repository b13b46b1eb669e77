namespace Zor.World;

/// <summary>The days of each year on which clubs trade, as written in calendars/*.json; the year does not count.</summary>
public sealed class SourceTransferWindow
{
    public string Name { get; init; } = "";

    public DateTime Opens { get; init; }

    public DateTime Closes { get; init; }

    public bool PreSeason { get; init; }
}
