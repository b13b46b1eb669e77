namespace Zor.World;

/// <summary>A career whose club is led, season after season, until it has been played to its end or the board has had enough.</summary>
public sealed class LedCareer : IDisposable
{
    private readonly SensibleUser user;
    private readonly UserSeasonWatch watch;

    /// <param name="isIdle">Whether nobody leads: the user only continues.</param>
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
    public IReadOnlyList<(short Club, JobRefusal? Refusal)> Applications => user.Applications;

    /// <inheritdoc cref="SensibleUser.Moves"/>
    public IReadOnlyList<short> Moves => user.Moves;

    /// <summary>How often a user who changes clubs had to.</summary>
    public int Dismissals { get; private set; }

    /// <summary>Null for a user who has kept his job, or found another.</summary>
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

    /// <summary>Of the board, at each turn of a month, and whether the club stood far below its aim then.</summary>
    public List<(int Trust, bool IsFarBehind)> Trust { get; } = [];

    /// <summary>Of the best fifteen, at each turn of a month.</summary>
    public List<int> Ratings { get; } = [];

    /// <summary>Told of every deal and building.</summary>
    public Action<string>? Decided
    {
        init => user.Decided = value;
    }

    /// <summary>Told after each season.</summary>
    public Action<UserSeason>? SeasonPlayed { get; init; }

    public void Play(int seasons)
    {
        while (Seasons.Count < seasons)
        {
            int before = Seasons.Count;
            // The second of a month: its first hours bring new seasons and the verdict of the board.
            Run.To(TimeDateHelpers.GetStartOfMonth(Run.Game.CurrentDate).AddMonths(1).AddDays(1));
            var board = Run.Game.ManagedClubProfile.CurrentClubConfidence;
            Trust.Add((board.BoardConfidence, board.IsFarBehind()));
            Ratings.Add(World.Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(Club.BestFifteen));
            if (Seasons.Count > before)
                SeasonPlayed?.Invoke(Seasons[^1]);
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
