namespace Zor.World;

/// <summary>Runs a career through whole seasons, and checks it on the way.</summary>
public sealed class CareerRun : IDisposable
{
    private const int MonthOfTournaments = 7;

    private readonly SeasonWatch watch;
    private readonly InboxWatch inbox;
    private readonly TruthWatch truth;
    private readonly TablesWatch tables;
    private readonly DutyWatch duty;
    private readonly PeopleCensus people;
    private readonly ContinueRun run;

    /// <summary>Whether the user should always lead a national team.</summary>
    private readonly bool leadsCountry;

    /// <param name="plan">The plan of a new career; null to go on with a saved one.</param>
    public CareerRun(Game game, CareerPlan? plan)
    {
        Game = game;
        Logs.Written += Hear;
        game.StepFailed += Report;
        if (plan != null)
            Begin(game, plan);
        leadsCountry = plan is { NationId: > 0 };
        watch = new SeasonWatch(game, Figures);
        inbox = new InboxWatch(game, watch.Find);
        truth = new TruthWatch(watch.Find);
        tables = new TablesWatch(game, watch.Find);
        duty = new DutyWatch(game, watch.Find);
        people = new PeopleCensus(game, Figures);
        people.Count();
        run = new ContinueRun(game) { Continued = Look };
        tables.Check();
        if (plan == null)
            inbox.Remember();
    }

    public Game Game { get; }

    /// <summary>Called at the end of each day.</summary>
    public Action? DayPassed { get; init; }

    /// <summary>Called at the first midnight of each month, when seasons that end still have their tables.</summary>
    public Action? SeasonsEnd { get; init; }

    /// <summary>Called two hours later, when the seasons of the month have begun.</summary>
    public Action? SeasonsBegun { get; init; }

    /// <inheritdoc cref="ContinueRun.WatchesMatches"/>
    public bool WatchesMatches
    {
        set => run.WatchesMatches = value;
    }

    /// <inheritdoc cref="TruthWatch.Contradiction"/>
    public Func<PlayerData, string?>? Contradiction
    {
        set => truth.Contradiction = value;
    }

    /// <summary>Whether the board dismisses the user each summer, while countries play, and another club takes him.</summary>
    public bool ChangesClubs { get; init; }

    public List<RunFinding> Findings => watch.Findings;

    public IReadOnlyList<SeasonOutcome> Seasons => watch.Seasons;

    public IReadOnlyList<TitleOutcome> Titles => watch.Titles;

    public IReadOnlyList<TournamentOutcome> Tournaments => watch.Tournaments;

    /// <summary>How many countries changed their manager, by year.</summary>
    public IReadOnlyDictionary<int, int> NationalManagersChanged => watch.NationalManagersChanged;

    public IReadOnlyList<ManagersOutcome> Managers => watch.Managers;

    public WorldFigures Figures { get; } = new();

    public IReadOnlyList<PeopleCount> People => people.Counts;

    public IReadOnlyList<(MessageID Kind, int Count)> Inbox => inbox.Counts;

    /// <inheritdoc cref="TruthWatch.Repeated"/>
    public double RepeatedLetters => truth.Repeated;

    public static short FirstClubOf(int country) => Association.GetTopDivision(country)!.ClubIDs[0];

    /// <summary>Stops when the target day begins.</summary>
    public void To(DateTime target)
    {
        while (Game.CurrentDate < target && !Game.IsCareerOver)
        {
            var stop = PeopleCensus.NextStop(Game.CurrentDate.Date);
            // The run stops every evening so that the day can be checked.
            run.To(Earlier(Earlier(stop, target), Game.CurrentDate.Date.AddDays(1)));
            if (Game.CurrentDate.Date == stop && Game.CurrentDate < target)
            {
                if (leadsCountry && !Game.ManagesInternationalTeam)
                    FindCountry();
                if (stop.Day == 1)
                {
                    ChangeSeasons(stop);
                    if (ChangesClubs && stop.Month == MonthOfTournaments)
                        ChangeClub();
                }
                else if (PeopleCensus.IsDue(stop))
                    CountPeople();
                else
                    people.NoteFreeAgents();
            }
            DayPassed?.Invoke();
        }
    }

    public void Dispose()
    {
        Logs.Written -= Hear;
        Game.StepFailed -= Report;
    }

    /// <summary>Gives the user the strongest national team. Weaker ones may have no tournament to play.</summary>
    private void FindCountry()
    {
        if (Game.g_InternationalTeam.Values.MaxBy(team => team.Rating) is { } best)
            Game.InternationalController.UserTakeInternationalJob(best.AssociationID);
    }

    /// <summary>The board dismisses the user, and the first club that would have him takes him.</summary>
    public void ChangeClub()
    {
        if (World.Game.CurrentUserClub != null)
            Game.LeaveManagedClub();
        if (ClubSacking.DrawOffers() is [var next, ..])
            Game.jobApplicationManager.TakeJob(next);
    }

    private void Look()
    {
        inbox.Check();
        truth.Check();
        tables.Check();
        duty.Check();
    }

    private void ChangeSeasons(DateTime month)
    {
        watch.BeforeNewSeasons();
        SeasonsEnd?.Invoke();
        run.To(month.AddHours(2));
        watch.AfterNewSeasons();
        SeasonsBegun?.Invoke();
    }

    private void CountPeople()
    {
        int before = people.Findings.Count;
        people.Count();
        Findings.AddRange(people.Findings.Skip(before));
    }

    private static void Begin(Game game, CareerPlan plan)
    {
        World.Game.Rand.SetSeed(plan.Seed);
        ChosenCountriesManager.Populate((Continent)CountryData.GetContinent(plan.CountryId));
        if (plan.Founded is { } founded)
            game.FoundClub(founded);
        game.InitialiseAll(plan.Club == 0 ? FirstClubOf(plan.CountryId) : plan.Club, plan.Seed, gameLoading: false);
        if (plan.NationId > 0)
            game.InternationalController.UserTakeInternationalJob((short)plan.NationId);
    }

    private static DateTime Earlier(DateTime one, DateTime other) => one < other ? one : other;

    private void Report(CalendarFault fault) =>
        watch?.Findings.Add(new RunFinding(fault.Date, $"{fault.Step}: {fault.InnerException!.Message}"));

    /// <summary>
    /// Turns errors that the world logs into findings. Failed steps of the calendar are left out, because they are reported separately.
    /// </summary>
    private void Hear(LogType type, string text, string stack)
    {
        if (type is LogType.Error or LogType.Exception && !text.StartsWith(nameof(CalendarFault), StringComparison.Ordinal))
            watch?.Findings.Add(new RunFinding(Game.CurrentDate, text.ReplaceLineEndings(" ")));
    }
}
