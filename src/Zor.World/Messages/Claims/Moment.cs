namespace Zor.World;

/// <summary>The situation in which a text is used. The conditions for texts are checked against it.</summary>
public sealed partial class Moment
{
    private const int MatchesThatCount = 8;
    private const int MostOfThem = 5;
    private const int OftenOnBench = 3;
    private const int HalfAMatch = 45;
    private const int DaysOfAYear = 365;
    private const int AgeOfBoys = 18;
    private const int DaysOfFreshInk = 180;
    private const int AgeOfFathers = 24;
    private const int AgeOfExperience = 27;
    private const int PlacesOfTheBest = 3;
    private const int PlacesAbove = 6;
    private const int DaysThatAreNear = 14;
    private const int DaysOfAWeek = 7;
    private const int DaysOfFarewell = 5;
    private const int FewMatches = 2;
    private const int LastMinutes = 75;
    private const int LastDaysOfContract = 60;
    private const int BestMen = 3;
    private const int FairMorale = 5;
    private const float GoodMark = 7;
    private const float FairMark = 6;

    /// <summary>The player whom the text is about. Null for texts that are not about a player.</summary>
    public PlayerData Player { get; init; } = null!;

    /// <summary>The second player whom the text mentions, if any.</summary>
    public PlayerData? Other { get; init; }

    /// <summary>The subject that the player has come to talk about.</summary>
    public EventTypes? Matter { get; init; }

    /// <summary>
    /// Whether the user has just promised what the player wants. A player who is still unhappy does not believe it, or does not want to
    /// wait.
    /// </summary>
    public bool IsPromised { get; init; }

    /// <summary>Whether the player calls or writes instead of coming to the user's office.</summary>
    public bool IsElsewhere { get; init; }

    /// <summary>Whether the player is in the user's office.</summary>
    public bool IsHere => !IsElsewhere && !Player.IsOnInternationalDuty && !IsHoliday;

    /// <summary>Whether the player has come from training and goes back to it.</summary>
    public bool IsAtTraining => IsHere && !Player.IsInjured && !IsMatchDay;

    /// <summary>Whether the player wants something that the user can grant or refuse.</summary>
    public bool IsRequest =>
        Matter
            is not (
                EventTypes.DroppedLastMatch
                or EventTypes.FansTurnOnPlayer
                or EventTypes.ForeignPlayerVisitingHome
                or EventTypes.NewSigningConcern
                or EventTypes.PreSeasonUnfitPlayer
                or EventTypes.SubbedOffAngry
                or EventTypes.TrainingBustUp
                or EventTypes.TrainingPerformance
            );

    /// <summary>Whether the player wants to leave the user's club.</summary>
    public bool IsParting =>
        Matter is EventTypes.ConcernTransferRequest or EventTypes.ManagerFallOut or EventTypes.NewChallenge or EventTypes.WantsTransfer;

    public bool IsGrownUp => Player.Age >= AgeOfFathers;

    /// <summary>Whether the player is old enough to know how good he is, and that his career will end.</summary>
    public bool IsExperienced => Player.Age >= AgeOfExperience;

    /// <summary>Whether the player and the user have worked together for at least a year.</summary>
    public bool IsAtHomeHere => DaysWithManager >= DaysOfAYear;

    /// <summary>Whether the player has been at the club for at least two years.</summary>
    public bool HasBeenHereForYears => Player.DaysAtClub >= 2 * DaysOfAYear;

    /// <summary>For how many days the player and the user have worked together.</summary>
    public int DaysWithManager =>
        Club.GetManagerID(Player.ClubId) is >= 0 and var manager
            ? Math.Min(Player.DaysAtClub, (Now - ManagerList.GetCurrentJobStartDate(manager)).Days)
            : Player.DaysAtClub;

    /// <summary>Whether the player is on the transfer list, has agreed with another club, or is about to end his career.</summary>
    public bool IsLeaving => Player.IsTransferListed || Player.PendingTransferExists || Player.IsRetiring;

    /// <summary>
    /// Whether the user can put the player on the transfer list. He cannot if the player has only just come or is about to end his career.
    /// </summary>
    public bool CanBeListed => !Player.HasBeenTransferedRecently && !Player.IsRetiring;

    /// <summary>Whether the player's contract lasts long enough for another club to buy him before its end.</summary>
    public bool CanBeSoldInTime => !Player.IsOutOfContractFor(OwnClub);

    /// <summary>Whether the player is happy enough to stay.</summary>
    public bool IsContent => Player.Morale >= FairMorale && !PlayerConcernsManager.HasSeriousConcern(Player);

    /// <summary>Whether the player's contract ends so soon that he can agree with another club without asking the user's.</summary>
    public bool IsFreeSoon => DaysOfContract is > 0 and < LastDaysOfContract;

    public bool IsImportant => PlayerSquadStatus.Compare(Player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0;

    /// <summary>Whether the player is in good form and among the best of the team.</summary>
    public bool CarriesTeam => Player.SeasonForm >= GoodMark && BetterMates < BestMen;

    public int BetterMates => OwnClub.squad.playerData.Count(mate => mate.RatingQuick > Player.RatingQuick);

    public double DaysOfContract => Player.Contract.RemainingDays;

    /// <summary>Whether the player has played at least half the match in most of the last matches.</summary>
    public bool IsRegular => HalfMatches >= MostOfThem;

    /// <summary>Whether the player has hardly ever played half a match lately.</summary>
    public bool IsReserve => HalfMatches <= FewMatches;

    private int HalfMatches => LastMatches.Count(match => match.MinutesOf(Player.Id) >= HalfAMatch);

    /// <summary>Whether the player has hardly played at all lately.</summary>
    public bool SeldomPlays => LastMatches.Count(HasPlayedIn) <= FewMatches;

    /// <summary>Whether the player has spent most of the last matches waiting, although he could have played.</summary>
    public bool IsPassedOver =>
        LastMatches.FindAll(Player.CouldPlayIn) is { Count: >= MatchesThatCount - FewMatches } matches
        && matches.Sum(match => match.MinutesOf(Player.Id)) <= FewMatches * EngineQuick.FullTime;

    /// <summary>Whether the player has played at least half of the last match.</summary>
    public bool HasJustHadHisMatch => LastMatches is [.., var last] && last.MinutesOf(Player.Id) >= HalfAMatch;

    /// <summary>
    /// Whether the player has really got what he was promised. A player who still wants more matches has not, nor has one who only played
    /// the last minutes of a match.
    /// </summary>
    public bool HasHadHisWay =>
        Matter switch
        {
            EventTypes.ConcernGameTime => !WantsToPlay,
            EventTypes.DroppedLastMatch or EventTypes.PlayNextGame or EventTypes.SubbedOffAngry => HasJustHadHisMatch,
            _ => true,
        };

    public bool WantsToPlay => Player.ConcernsManagedClub is { PlayerGameTime.IsConcerned: true };

    /// <summary>Whether the player has lost all trust in the user.</summary>
    public bool HasFallenOut => Player.ConcernsManagedClub is { ManagerRelationship.IsConcerned: true };

    /// <summary>Whether there is another competitive match this season for which the player is not banned.</summary>
    public bool CanPlayNext => HasMatchAhead && !Player.IsSuspendedFrom(NextMatch);

    public bool PlayedWell => Game.CurrentUserClub!.PerformanceManager.PerformanceInLastMatch(Player.Id) >= FairMark;

    /// <summary>Whether the player was taken off near the end of the match.</summary>
    public bool WentOffLate => Player.LastMatchGameTime >= LastMinutes;

    /// <summary>Whether the team was already losing when the player was taken off.</summary>
    public bool WentOffBehind =>
        LastMatches is [.., var last]
        && last.sub.Find(change => change.playeroffid == Player.Id) is { } change
        && last.ScoreBefore(change.time) is var (home, away)
        && (last.HomeTeamID == OwnClub.ID ? home < away : away < home);

    public bool IsDefender => (Player.FavouredPosition() & (int)PlayerPosition.Def) != 0;

    public bool PlayedToTheEnd => Player.LastMatchGameTime >= EngineQuick.FullTime;

    /// <summary>Whether the player has often stayed on the bench lately.</summary>
    public bool SatOnBench => LastMatches.Count(IsOnBench) >= OftenOnBench;

    /// <summary>Whether the player was often not even on the bench lately, although he could have played.</summary>
    public bool SatInStand => LastMatches.Count(match => !IsInSquad(match) && Player.CouldPlayIn(match)) >= MostOfThem;

    public bool SatOnBenchInLastMatch => LastMatches is [.., var last] && IsOnBench(last);

    /// <summary>Whether a team-mate who is no better earns more than the player.</summary>
    public bool EarnsLessThanEquals =>
        OwnClub.squad.playerData.Exists(mate => mate.Contract.Wage > Player.Contract.Wage && mate.RatingQuick <= Player.RatingQuick);

    /// <summary>Whether the user has often refused the player something, or broken promises.</summary>
    public bool IsDisappointed => Memory is { RefusalCount: > 2 } or { BrokenPromiseCount: > 2 };

    /// <summary>What he remembers of the user: nothing yet if he was on loan elsewhere when the user came.</summary>
    public PlayerMemory Memory => Player.ConcernsManagedClub?.PlayerMemory ?? new();

    /// <summary>Whether the player comes from the country in which the club plays.</summary>
    public bool IsFromHere => Player.CountryDataID == OwnClub.AssociationID;

    /// <summary>Whether the player has signed a contract with the club in the last months.</summary>
    public bool HasJustSigned =>
        Player.DaysAtClub < DaysOfFreshInk
        || TransfersController.GetInstance().TransferBidManager.HasRenewedSince(Player.Id, Now.AddDays(-DaysOfFreshInk));

    /// <summary>Whether the player has been at the club since his youth and has never asked to leave.</summary>
    public bool HasNeverLeft =>
        HasBeenHereForYears
        && Now.AddDays(-Player.DaysAtClub) < Player.DateOfBirth.AddYears(AgeOfBoys + 1)
        && TimesAsked(EventTypes.ConcernTransferRequest) + TimesAsked(EventTypes.NewChallenge) + TimesAsked(EventTypes.ManagerFallOut) == 0;

    /// <summary>Whether the last match of the user's club was at home.</summary>
    public bool WasAtHome => LastMatches is [.., { IsOnNeutralGround: false } last] && last.HomeTeamID == OwnClub.ID;

    /// <summary>
    /// Whether the last match was important: a cup match, one against rivals, or one between clubs at the top of the table.
    /// </summary>
    public static bool WasBig =>
        LastMatches is [.., var last]
        && (
            last.competitiontype != (int)CompetitionType.League
            || Club.AreRivals(last.HomeTeamID, last.AwayTeamID)
            || Array.TrueForAll(last.TeamIDs, club => LeagueList.GetLeaguePosition(club) <= PlacesAbove)
        );

    public bool HasWonLastMatch => LastMatches is [.., var last] && last.GetFixtureResultForTeam(OwnClub.ID) == Fixture.FixtureResult.Win;

    public bool PlaysNextAtHome => NextMatch is { IsOnNeutralGround: false } next && next.HomeTeamID == OwnClub.ID;

    /// <summary>How many of the next few matches are already in the calendar.</summary>
    public static int MatchesToCome => FixtureListHelpers.GetNextClubFixtureMultiple(MatchesThatCount, OwnClub.ID).Count;

    /// <summary>Whether the next match is so near that tired legs are a reason to miss it.</summary>
    public static bool PlaysWithinAWeek => NextMatch is { } next && next.Time.Date <= Now.Date.AddDays(DaysOfAWeek);

    /// <summary>Whether the next match is more than two weeks away.</summary>
    public static bool IsNextMatchFar => NextMatch == null || NextMatch.Time > Now.AddDays(DaysThatAreNear);

    /// <summary>Whether the players are on holiday: the last match is some time ago, and the next one is far away.</summary>
    public static bool IsHoliday => IsNextMatchFar && OwnClub.GetPlayedFixturesSince(Now.AddDays(-DaysOfFarewell)).Count == 0;

    /// <summary>The user's club plays today, or has played.</summary>
    public static bool IsMatchDay => NextMatch?.Time.Date == Now.Date || OwnClub.LastFixture?.Time.Date == Now.Date;

    /// <summary>Whether it is autumn, so that the summer holidays were the last ones.</summary>
    public static bool IsAutumn => Now.Month is >= 9 and <= 12;

    /// <summary>Whether it is cold outside in the country of the user's club.</summary>
    public static bool IsCold => HasSummerBreak && Now.Month is >= 10 or <= 3;

    /// <summary>Whether the seasons of the user's country begin in summer, so that players have their holidays then.</summary>
    public static bool HasSummerBreak =>
        Association.GetSeasonStartDate(OwnClub.AssociationID, Association.GetCurrentSeasonID(OwnClub.AssociationID)).Month is >= 6 and <= 8;

    /// <summary>Whether there is a competitive match within the next two weeks, but not today.</summary>
    public static bool IsMatchNear =>
        NextMatch is { } next
        && next.Time.Date > Now.Date
        && next.Time < Now.AddDays(DaysThatAreNear)
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);

    /// <summary>Whether the user's club is in the top division and at the top of its table, or was expected to be.</summary>
    public bool IsAmongTheBest =>
        Association.GetTopDivision(OwnClub.AssociationID)?.ClubIDs.Contains(OwnClub.ID) == true
        && Math.Min(Game.CurrentUserClub!.expectedLeaguePos, LeagueList.GetLeaguePosition(OwnClub.ID)) <= PlacesOfTheBest;

    /// <summary>Whether the user's club plays in a continental competition. It may have qualified before its matches are drawn.</summary>
    public bool PlaysInContinent =>
        Competition.IsClubAlreadyIncluded(OwnClub.ID)
        || OwnClub.Schedule.Exists(entry => entry.Fixture?.Occasion == CompetitionType.Continental);

    /// <summary>Whether the user's club is no longer in any cup this season, at home or on its continent.</summary>
    public static bool IsOutOfCups =>
        !Game.GetInstance().g_season.Cups.Exists(cup => cup.InCup.Count > 1 && Cup.IsClubInCup(cup, OwnClub.ID))
        && !Game.GetInstance()
            .g_competitions.Values.Any(competition => competition is { IsClubMode: true, Winner: 0 } && competition.IsStillIn(OwnClub.ID));

    /// <summary>
    /// The next match that was not played yet. During the hour of a match, the calendar still lists that match as the next one.
    /// </summary>
    public static Fixture? NextMatch =>
        FixtureListHelpers.GetNextClubFixtureMultiple(2, OwnClub.ID).Find(next => !next.fixture.IsPlayed)?.fixture;

    private static DateTime Now => Game.GetInstance().CurrentDate;

    private static Club OwnClub => Game.CurrentUserClubData!;

    /// <summary>
    /// The last matches of this season, the latest one last. Matches that are only in the history database are read from there.
    /// </summary>
    private static List<Fixture> LastMatches
    {
        get
        {
            var last = OwnClub.LastPlayed(MatchesThatCount);
            last.ForEach(match => match.RestoreFromSQL());
            return last;
        }
    }

    /// <summary>How often the player has come with a subject, as far as he remembers. The present talk counts.</summary>
    public int TimesAsked(EventTypes type) => Memory.PastEvents.Count(past => past == (int)type);

    /// <summary>Whether the user has read this text before.</summary>
    public static bool HasRead(TextKey text) => Game.GetInstance().LastSaid.ContainsKey(text.Name);

    private bool HasPlayedIn(Fixture match) => match.MinutesOf(Player.Id) > 0;

    private bool IsOnBench(Fixture match) => IsInSquad(match) && !HasPlayedIn(match);

    private bool IsInSquad(Fixture match) =>
        (match.fixtureClubs ?? []).Any(side => side.playerFixtureData.Any(line => line.Id == Player.Id));
}
