namespace Zor.World;

/// <summary>Plays a career automatically, season after season, until the wanted seasons are over or the board dismisses the user.</summary>
public sealed class LedCareer : IDisposable
{
    private readonly SensibleUser user;
    private readonly UserSeasonWatch watch;

    /// <param name="isIdle">Whether the user only continues and makes no decisions.</param>
    public LedCareer(Game game, CareerPlan plan, bool isIdle)
    {
        IsIdle = isIdle;
        Run = new CareerRun(game, plan)
        {
            DayPassed = () =>
            {
                if (!isIdle)
                    user!.Act();
                watch!.EndDay();
            },
            SeasonsEnd = () =>
            {
                if (watch!.IsSeasonTurn)
                    user!.Purse.EndSeason();
                watch!.BeforeNewSeasons();
            },
            SeasonsBegun = () => watch!.AfterNewSeasons(),
        };
        user = new SensibleUser(game) { Findings = Run.Findings };
        watch = new UserSeasonWatch(game);
        user.Leaving = watch.EndSeason;
    }

    public CareerRun Run { get; }

    public bool IsIdle { get; }

    public IReadOnlyList<UserSeason> Seasons => watch.Seasons;

    public AcademyRecord Academy => user.Academy;

    /// <inheritdoc cref="SensibleUser.Applications"/>
    public IReadOnlyList<short> Applications => user.Applications;

    /// <inheritdoc cref="SensibleUser.Moves"/>
    public IReadOnlyList<short> Moves => user.Moves;

    /// <summary>How often an ambitious user was dismissed and moved to another club.</summary>
    public int Dismissals { get; private set; }

    /// <summary>The day on which the user was dismissed; null while he has a job.</summary>
    public DateTime? Sacked { get; private set; }

    /// <inheritdoc cref="UserPurse.IsReckless"/>
    public bool IsReckless
    {
        init => user.Purse.IsReckless = value;
    }

    /// <inheritdoc cref="UserPurse.IsEager"/>
    public bool IsEager
    {
        init => user.Purse.IsEager = value;
    }

    /// <inheritdoc cref="SensibleUser.IsAmbitious"/>
    public bool IsAmbitious
    {
        init => user.IsAmbitious = value;
    }

    /// <inheritdoc cref="SensibleUser.LeftOut"/>
    public int LeftOut
    {
        init => user.LeftOut = value;
    }

    /// <summary>The board's trust at the beginning of each month.</summary>
    public List<int> Trust { get; } = [];

    /// <summary>The mean rating of the club's best fifteen players at the beginning of each month.</summary>
    public List<int> Ratings { get; } = [];

    /// <inheritdoc cref="ContinueRun.WatchesMatches"/>
    public bool WatchesMatches
    {
        init => Run.WatchesMatches = value;
    }

    /// <summary>Called with a description of every deal and building.</summary>
    public Action<string>? Decided
    {
        init => user.Decided = value;
    }

    /// <summary>Called after each season.</summary>
    public Action<UserSeason>? SeasonPlayed { get; init; }

    public void Play(int seasons)
    {
        while (Seasons.Count < seasons)
        {
            int before = Seasons.Count;
            // Stops on the second of the month, because the first brings new seasons and the verdict of the board.
            Run.To(TimeDateHelpers.GetStartOfMonth(Run.Game.CurrentDate).AddMonths(1).AddDays(1));
            Trust.Add(Run.Game.ManagedClubProfile.CurrentClubConfidence.BoardConfidence);
            Ratings.Add(World.Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(Club.BestFifteen));
            if (Seasons.Count > before)
            {
                SeasonPlayed?.Invoke(Seasons[^1]);
                if (Seasons[^1].Football?.FindFault() is { } fault)
                    Run.Findings.Add(new RunFinding(Run.Game.CurrentDate, fault));
            }
            if (Run.Game.IsCareerOver)
                return;
            if (!ClubSacking.LosesPatience())
                continue;
            if (user.IsAmbitious)
            {
                Dismissals++;
                Run.ChangeClub();
                continue;
            }
            Sacked = Run.Game.CurrentDate;
            return;
        }
    }

    public void Dispose() => Run.Dispose();
}
