namespace Zor.World;

/// <summary>
/// A career for developers in which no matches are played, to watch clubs and players alone. They are counted on the first day and every
/// tenth of August.
/// </summary>
public sealed class PeopleRun
{
    private const int DaysOfWeek = 7;
    private const int ClubsLookedAt = 50;

    private readonly ContinueRun calendar;
    private readonly UserClubCensus? userClub;

    /// <param name="clubId">0 for a career without a user's club.</param>
    public PeopleRun(Game game, int associationId, short clubId, int seed)
    {
        Game = game;
        World.Game.Rand.SetSeed(seed);
        game.ChosenCountries = [];
        game.ManagedClubCountryID = associationId;
        game.transfersControllerInstance.IsClosed = true;
        game.InitialiseAll(clubId, seed, gameLoading: false);
        calendar = new ContinueRun(game) { Continued = NoteMessages };
        calendar.To(game.CurrentDate.Date.AddDays(1));
        Census = new PeopleCensus(game, Figures);
        Census.Count();
        if (Game.CurrentUserClub != null)
            userClub = new UserClubCensus(game, Census.Findings);
    }

    public Game Game { get; }

    public PeopleCensus Census { get; }

    public WorldFigures Figures { get; } = new();

    /// <summary>All messages that the user's club received, including those that the inbox has deleted since.</summary>
    public List<Message> Messages { get; } = [];

    /// <summary>Whether to read once a week all that screens show about some clubs. That must change nothing.</summary>
    public bool Looks { get; init; }

    /// <summary>Called with every count but the first.</summary>
    public Action<PeopleCount>? Counted { get; set; }

    public void To(DateTime end)
    {
        while (Game.CurrentDate < end)
        {
            var today = Game.CurrentDate.Date;
            var next = PeopleCensus.NextStop(today);
            if (Looks)
                next = next < today.AddDays(DaysOfWeek) ? next : today.AddDays(DaysOfWeek);
            calendar.To(next < end ? next : end);
            if (Looks)
                PeopleLook.AtEverything(Game, ClubsLookedAt);
            if (Game.CurrentDate is { Day: 1, Hour: 0 })
                userClub?.Look();
            if (PeopleCensus.IsDue(Game.CurrentDate) && Census.Count() is var count)
                Counted?.Invoke(count);
        }
    }

    /// <summary>
    /// Collects the messages after each step of the calendar, which is shorter than the time for which the inbox keeps them.
    /// </summary>
    private void NoteMessages() => Messages.AddRange((Game.LastUserClub?.messages ?? []).Except(Messages));
}
