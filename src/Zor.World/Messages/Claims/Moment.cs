namespace Zor.World;

/// <summary>What is so when something is said or written: the facts on which texts rely.</summary>
public sealed partial class Moment
{
    private const int MatchesThatCount = 8;
    private const int MostOfThem = 5;
    private const int OftenOnBench = 3;
    private const int HalfAMatch = 45;
    private const int DaysOfAYear = 365;
    private const int AgeOfFathers = 24;
    private const int PlacesOfTheBest = 3;
    private const int DaysThatAreNear = 14;
    private const int DaysOfFarewell = 5;

    /// <summary>Whom it is about. Only texts about a player ask for him.</summary>
    public PlayerData Player { get; init; } = null!;

    /// <summary>The second man of whom it speaks, if any.</summary>
    public PlayerData? Other { get; init; }

    public bool IsGrownUp => Player.Age >= AgeOfFathers;

    /// <summary>He knows the place, and the place knows him.</summary>
    public bool IsAtHomeHere => DaysWithManager >= DaysOfAYear;

    /// <summary>How long he and the user have known each other.</summary>
    public int DaysWithManager =>
        Club.GetManagerID(Player.ClubId) is >= 0 and var manager
            ? Math.Min(Player.DaysAtClub, (Now - ManagerList.GetCurrentJobStartDate(manager)).Days)
            : Player.DaysAtClub;

    /// <summary>The user lets him go, he has agreed with another club, or he ends his career.</summary>
    public bool IsLeaving => Player.IsTransferListed || Player.PendingTransferExists || Player.IsRetiring;

    /// <summary>Who has only just moved finds no buyer, and his club looks for none.</summary>
    public bool CanBeListed => !Player.HasBeenTransferedRecently && !Player.IsRetiring;

    public bool IsImportant => PlayerSquadStatus.Compare(Player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0;

    public double DaysOfContract => Player.Contract.RemainingDays;

    /// <summary>He has played in most of the last matches.</summary>
    public bool IsRegular => LastMatches.Count(match => match.MinutesOf(Player.Id) >= HalfAMatch) >= MostOfThem;

    public bool IsDefender => (Player.FavouredPosition() & (int)PlayerPosition.Def) != 0;

    public bool PlayedToTheEnd => Player.LastMatchGameTime >= EngineQuick.FullTime;

    /// <summary>He has lately watched many a match from the bench.</summary>
    public bool SatOnBench => LastMatches.Count(IsOnBench) >= OftenOnBench;

    /// <summary>He has lately not even been in the squad.</summary>
    public bool SatInStand => LastMatches.Count(match => !IsInSquad(match)) >= MostOfThem;

    public bool SatOnBenchInLastMatch => LastMatches is [.., var last] && IsOnBench(last);

    /// <summary>Somebody who is no better gets more.</summary>
    public bool EarnsLessThanEquals =>
        OwnClub.squad.playerData.Exists(mate => mate.Contract.Wage > Player.Contract.Wage && mate.RatingQuick <= Player.RatingQuick);

    /// <summary>The user has often refused him something, or broken his word.</summary>
    public bool IsDisappointed => Memory is { RefusalCount: > 2 } or { BrokenPromiseCount: > 2 };

    public PlayerMemory Memory => Player.ConcernsManagedClub!.PlayerMemory;

    /// <summary>He has had no other club, and has asked for none.</summary>
    public bool HasNeverLeft =>
        Player.PreviousClubs.Count == 0
        && TimesAsked(EventTypes.ConcernTransferRequest) + TimesAsked(EventTypes.NewChallenge) + TimesAsked(EventTypes.ManagerFallOut) == 0;

    /// <summary>The last match of the user's club was played in its own ground.</summary>
    public bool WasAtHome => LastMatches is [.., var last] && last.HomeTeamID == OwnClub.ID;

    public bool HasWonLastMatch => LastMatches is [.., var last] && last.GetFixtureResultForTeam(OwnClub.ID) == Fixture.FixtureResult.Win;

    public bool PlaysNextAtHome => NextMatch?.HomeTeamID == OwnClub.ID;

    /// <summary>The season is over and the next one far, and the squad is at the seaside.</summary>
    public static bool IsHoliday =>
        (NextMatch == null || NextMatch.Time > Now.AddDays(DaysThatAreNear))
        && OwnClub.GetPlayedFixturesSince(Now.AddDays(-DaysOfFarewell)).Count == 0;

    /// <summary>Points or a cup are played for within two weeks, but not today.</summary>
    public bool IsMatchNear =>
        NextMatch is { } next
        && next.Time.Date > Now.Date
        && next.Time < Now.AddDays(DaysThatAreNear)
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);

    /// <summary>The user's club plays for its country's title, or leads the way to it.</summary>
    public bool IsAmongTheBest =>
        Association.GetTopDivision(OwnClub.AssociationID)?.ClubIDs.Contains(OwnClub.ID) == true
        && Math.Min(Game.CurrentUserClub!.expectedLeaguePos, LeagueList.GetLeaguePosition(OwnClub.ID)) <= PlacesOfTheBest;

    public bool PlaysInContinent => OwnClub.Schedule.Exists(entry => entry.Fixture?.Occasion == CompetitionType.Continental);

    private static Fixture? NextMatch => FixtureListHelpers.GetNextFixtureForTeam(OwnClub.ID, GameMode.Club)?.fixture;

    private static DateTime Now => Game.GetInstance().CurrentDate;

    private static Club OwnClub => Game.CurrentUserClubData!;

    /// <summary>Of this season, the latest at the end. They are read from the history where only that has them.</summary>
    private static List<Fixture> LastMatches
    {
        get
        {
            var last = OwnClub.GetLastNumberOfPlayedFixtures(MatchesThatCount).ConvertAll(entry => entry.Fixture!);
            last.ForEach(match => match.RestoreFromSQL());
            return last;
        }
    }

    /// <summary>How often he has come with something, as far as he remembers; this time counts.</summary>
    public int TimesAsked(EventTypes type) => Memory.PastEvents.Count(past => past == (int)type);

    /// <summary>Whether the user has read this text before.</summary>
    public static bool HasRead(TextKey text) => Game.GetInstance().LastSaid.ContainsKey(text.Name);

    private bool IsOnBench(Fixture match) => IsInSquad(match) && match.MinutesOf(Player.Id) == 0;

    private bool IsInSquad(Fixture match) =>
        (match.fixtureClubs ?? []).Any(side => side.playerFixtureData.Any(line => line.Id == Player.Id));
}
