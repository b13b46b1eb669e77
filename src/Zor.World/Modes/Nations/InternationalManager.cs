using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <summary>A manager as countries see him; he stays known when he has lost his team.</summary>
public sealed class InternationalManager
{
    private const int Fresh = 50,
        Most = 100;

    /// <summary>Below the first value the manager is in trouble, above the second he is safe again.</summary>
    private const int Trouble = 44,
        Safe = 46;

    /// <summary>At this trust or less the board does not even warn the manager any more.</summary>
    private const int NextToNothing = 1;

    private const int SackedAfterFailure = 24;

    private const int MostRemembered = 3;

    public int ManagerID { get; set; }

    /// <summary>The team's country, 0 without one.</summary>
    public int TeamID { get; set; }

    /// <summary>The team that he left last, which does not take him back at once.</summary>
    public int LastTeamID { get; set; }

    public ManagerStatus Status { get; set; }

    public int GamesInTrouble { get; set; }

    public int BoardConfidence { get; set; } = Fresh;

    /// <summary>What has changed the board's trust lately, the newest first. Only kept for the user.</summary>
    public List<TrustChange> TrustChanges { get; set; } = [];

    public bool IsUser => ManagerID == ManagerController.UserManagerID;

    public ManagerData ManagerData => Game.managerData(ManagerID);

    public InternationalTeam? InternationalTeam => TeamID == 0 ? null : Game.GetInternationalTeam(TeamID);

    private static InternationalController Countries => InternationalController.Instance;

    public void StartJob(InternationalTeam team)
    {
        (TeamID, Status, BoardConfidence) = (team.AssociationID, ManagerStatus.EmployedSafe, Fresh);
        TrustChanges.Clear();
        team.HireManager(this);
    }

    /// <summary>Leaves the team, which begins to look for another manager. The status stays, since he may have left by himself.</summary>
    public void LeaveTeam()
    {
        if (InternationalTeam is not { } team)
            return;
        Countries.ManagerController.HiringScheduler.AddCountryLookingForManager(team.AssociationID);
        team.ManagerID = ManagerList.Vacant;
        (LastTeamID, TeamID) = (TeamID, 0);
        if (IsUser)
            Countries.UserLeaveInternationalJob();
        else if (ManagerData is { ClubID: 0, Status: not ManagerStatus.Retired } free)
            free.Status = ManagerStatus.Unemployed;
    }

    /// <summary>Whether the user has been dismissed and does not know it yet: he is told once the day's matches are over.</summary>
    public bool IsToBeTold => IsUser && TeamID != 0 && Status == ManagerStatus.Unemployed;

    public void Sacked()
    {
        if (IsUser && InternationalJobController.DisableUserSacking)
            return;
        Status = ManagerStatus.Unemployed;
        if (!IsUser)
            LeaveTeam();
        else if (!Game.GetInstance().Matchday.IsOn)
            TellUser();
    }

    /// <summary>The user loses his team and gets a letter that says why.</summary>
    public void TellUser()
    {
        if (InternationalTeam is not { } team)
            return;
        int roundsShort = TrustChanges is [{ Tournament: > 0, Rounds: < 0 } failure, ..] ? -failure.Rounds : 0;
        LeaveTeam();
        var letter = MessageManager.InternationalManagerSacked(team, roundsShort);
        GameLoopController.Instance.PauseGameLoopForResponseMessage(letter.Id);
    }

    /// <summary>A match against a better team can only win trust, one against a weaker team hardly more than keep it.</summary>
    public void AdjustConfindence(InternationalTeam managedTeam, InternationalTeam oppTeam, Fixture fixture)
    {
        bool isHome = fixture.HomeTeamID == managedTeam.AssociationID;
        int lead = (fixture.homeActualScore - fixture.awayActualScore) * (isHome ? 1 : -1);
        // The team that is expected to get further is the stronger one.
        int edge = oppTeam.CurrentExpectation - managedTeam.CurrentExpectation;
        Judge(
            new TrustChange { Date = fixture.Time, Rounds = edge },
            lead switch
            {
                > 0 => edge < 0
                    ? InternationalManagerController.MatchConfidenceBigResult
                    : InternationalManagerController.MatchConfidenceDefault,
                < 0 => edge > 0
                    ? -InternationalManagerController.MatchConfidenceBigResult
                    : -InternationalManagerController.MatchConfidenceDefault,
                _ => edge < 0 ? InternationalManagerController.MatchConfidenceDefault : 0,
            }
        );
        CheckConfidence();
    }

    public void AdjustConfindenceValue(int amount) => BoardConfidence = Math.Clamp(BoardConfidence + amount, 0, Most);

    private void Judge(TrustChange change, int amount)
    {
        int before = BoardConfidence;
        AdjustConfindenceValue(amount);
        change.Amount = BoardConfidence - before;
        // A change of 0 is kept too: it tells the user that the match has changed nothing.
        if (IsUser)
            TrustChanges = [change, .. TrustChanges.Take(MostRemembered - 1)];
    }

    public void CheckConfidence()
    {
        if (BoardConfidence <= Trouble && Status == ManagerStatus.EmployedSafe && BoardConfidence > NextToNothing)
            (Status, GamesInTrouble) = (ManagerStatus.EmployedTrouble, 0);
        else if (BoardConfidence >= Safe && Status == ManagerStatus.EmployedTrouble)
            Status = ManagerStatus.EmployedSafe;
    }

    /// <summary>Changes the trust by each round that the team came further or less far than expected.</summary>
    public void CompEndCheck(CompetitionResult result)
    {
        int better = InternationalTeam!.RoundsBeyondAim(result);
        Judge(
            new TrustChange
            {
                Date = Game.GetInstance().CurrentDate,
                Tournament = InternationalTeam.CurrentCompetition()?.ID ?? 0,
                Rounds = better,
            },
            better * InternationalManagerController.CompetitionEndResultConfidenceMultiplier
        );
        CheckConfidence();
        if (BoardConfidence <= (better < 0 ? SackedAfterFailure : 0))
            Sacked();
    }
}
