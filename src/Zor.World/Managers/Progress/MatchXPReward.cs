namespace Zor.World;

/// <summary>
/// Computes the experience that the user's manager gets for a match. Events count more away from home and against better opponents.
/// </summary>
public sealed class MatchXPReward(Fixture? fix)
{
    public const float AwayAgainstMultiplier = 0.8f;
    public const byte GoalAmount = 5;
    public const byte CleanSheetAmount = 10;
    public const byte HatrickAmount = 10;
    public const byte WinAmount = 10;
    public const byte DrawAmount = 5;

    private const int GoalsOfAHatrick = 3;

    public Fixture? fixture { get; private set; } = fix;

    public float AwayForMultiplier { get; } = 1.2f;

    /// <summary>The experience for playing at all. It is never multiplied.</summary>
    public byte MatchPlayedAmount { get; } = 25;

    /// <summary>The opponents: a club, or a country in a match of national teams.</summary>
    public short OppClubId { get; private set; }

    public float OppStrengthForMod { get; private set; } = 1;

    public float OppStrengthAgainstMod { get; private set; } = 1;

    public bool IsAway { get; private set; }

    /// <summary>By what the experience lost through goals against is multiplied, away from home and for the opponents.</summary>
    public float AgainstMultiplier => (IsAway ? AwayAgainstMultiplier : 1) * OppStrengthAgainstMod;

    public int GoalsFor { get; private set; }

    /// <summary>The experience lost through goals against, as a positive number.</summary>
    public int GoalsAgainst { get; private set; }

    public int CleanSheet { get; private set; }

    public int Hatrick { get; private set; }

    public int MatchResult { get; private set; }

    /// <summary>The experience for the events of the match, never below 0.</summary>
    public int PerformanceTotal { get; private set; }

    public int Total { get; private set; }

    /// <summary>The team that the user led in the match. He may have left it since.</summary>
    private int Team =>
        fixture!.UserTeamID is not 0 and var team ? team
        : fixture.IsInternationalMode
            ? Game.GetInstance().InternationalController.ManagerController.InternationalManagers[ManagerController.UserManagerID].LastTeamID
        : Game.managerData(ManagerController.UserManagerID)
            .CareerHistory.CareerEntries.FindLast(job => fixture.IsForSpecificTeam(job.ClubID))
            ?.ClubID
            ?? fixture.HomeTeamID;

    /// <summary>Computes the reward.</summary>
    public void CalculateXP()
    {
        ValidateFixture();
        if (fixture != null)
        {
            SetHomeOrAway();
            SetOppStrengthMod();
            SetValues();
        }
        SetTotal();
    }

    /// <summary>Takes the last match of the user's club when none is given.</summary>
    public void ValidateFixture()
    {
        var game = Game.GetInstance();
        fixture ??= Game.clubData(game.CurrentManagedClubId)?.GetPlayedFixturesSince(game.CurrentDate.AddDays(-1)).LastOrDefault()?.Fixture;
        // After loading, the goals of a match have to be read from the history database first.
        fixture?.RestoreFromSQL();
    }

    public void SetHomeOrAway()
    {
        IsAway = fixture!.HomeTeamID != Team;
        OppClubId = IsAway ? fixture.HomeTeamID : fixture.AwayTeamID;
    }

    public void SetOppStrengthMod()
    {
        if (fixture!.IsInternationalMode)
            SetOppStrengthModInternational();
        else
            Compare(Game.clubData((short)Team)!.AverageRatingPrecise, Game.clubData(OppClubId)!.AverageRatingPrecise);
    }

    public void SetOppStrengthModInternational() =>
        Compare(Game.GetInternationalTeam((short)Team)!.Rating, Game.GetInternationalTeam(OppClubId)!.Rating);

    public void SetValues()
    {
        SetGoalAmounts();
        SetMatchResult();
    }

    public void SetGoalAmounts()
    {
        int scored = fixture!.GetGoalsForClub(Team),
            conceded = fixture.GetGoalsForClub(OppClubId);
        GoalsFor = GoalAmount * scored;
        GoalsAgainst = GoalAmount * conceded;
        CleanSheet = conceded == 0 ? CleanSheetAmount : 0;
        Hatrick = scored > 0 && HasHatrick() ? HatrickAmount : 0;
    }

    public bool HasHatrick() =>
        fixture!.goal.Exists(goal =>
            TeamOf(Game.playerData(goal.playerid)) == Team && fixture.goalsForPlayer(goal.playerid) >= GoalsOfAHatrick
        );

    private int TeamOf(PlayerData player) => fixture!.IsInternationalMode ? player.CountryDataID : player.ClubId;

    public void SetMatchResult() =>
        MatchResult = fixture!.GetFixtureResultForTeam(Team) switch
        {
            Fixture.FixtureResult.Win => WinAmount,
            Fixture.FixtureResult.Draw => DrawAmount,
            _ => 0,
        };

    public void SetTotal()
    {
        PerformanceTotal = Math.Max(0, GoalsFor + CleanSheet + Hatrick + MatchResult - GoalsAgainst);
        Total = PerformanceTotal + MatchPlayedAmount;
    }

    public void ApplyAwayMod()
    {
        if (IsAway)
            Multiply(AwayForMultiplier, AwayAgainstMultiplier);
    }

    public void ApplyOppMod() => Multiply(OppStrengthForMod, OppStrengthAgainstMod);

    /// <summary>Compares the strength of both sides. A team without a rating counts as equally strong.</summary>
    private void Compare(float own, float opponent)
    {
        if (own <= 0 || opponent <= 0)
            return;
        OppStrengthForMod = opponent / own * (opponent / own);
        OppStrengthAgainstMod = own / opponent * (own / opponent);
    }

    private void Multiply(float gains, float losses)
    {
        (GoalsFor, CleanSheet, Hatrick, MatchResult) = (
            Times(GoalsFor, gains),
            Times(CleanSheet, gains),
            Times(Hatrick, gains),
            Times(MatchResult, gains)
        );
        GoalsAgainst = Times(GoalsAgainst, losses);
        SetTotal();
    }

    private static int Times(int amount, float factor) => (int)Math.Round((double)(factor * amount));
}
