namespace Zor.World;

/// <summary>A career in which only clubs and people live, counted on the first day and every first of July.</summary>
public sealed class PeopleRun
{
    private const int July = 7;
    private const int ClubsLookedAt = 50;

    private readonly PeopleCalendar calendar;

    public PeopleRun(Game game, int associationId, short clubId, int seed)
    {
        Game = game;
        NewCareer.Begin(game, associationId, clubId, seed);
        calendar = new PeopleCalendar(game) { MonthBegun = CountInJuly };
        calendar.PassDay();
        Census = new PeopleCensus(game);
        Census.Count();
    }

    public Game Game { get; }

    public PeopleCensus Census { get; }

    /// <summary>Whether to read once a week all that screens show of some clubs, which must change nothing.</summary>
    public bool Looks { get; init; }

    /// <summary>Told of every count but the first.</summary>
    public Action<PeopleCount>? Counted { get; set; }

    public void To(DateTime end)
    {
        while (Game.CurrentDate.Date < end)
        {
            calendar.PassDay();
            if (Looks && Game.CurrentDate.DayOfWeek == DayOfWeek.Sunday)
                PeopleLook.AtEverything(Game, ClubsLookedAt);
        }
    }

    private void CountInJuly()
    {
        if (Game.CurrentDate.Month != July)
            return;
        var count = Census.Count();
        Counted?.Invoke(count);
    }
}
