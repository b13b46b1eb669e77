namespace Zor.World;

/// <summary>What is so when something is said or written: the facts on which texts rely.</summary>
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
    private const int DaysOfFarewell = 5;
    private const int FewMatches = 2;
    private const int LastMinutes = 75;
    private const int LastDaysOfContract = 60;
    private const int BestMen = 3;
    private const int FairMorale = 5;
    private const float GoodMark = 7;
    private const float FairMark = 6;

    /// <summary>Whom it is about. Only texts about a player ask for him.</summary>
    public PlayerData Player { get; init; } = null!;

    /// <summary>The second man of whom it speaks, if any.</summary>
    public PlayerData? Other { get; init; }

    /// <summary>With what he has come to the user.</summary>
    public EventTypes? Matter { get; init; }

    /// <summary>The user has just promised it. Whoever is not glad does not believe it, or does not want to wait.</summary>
    public bool IsPromised { get; init; }

    /// <summary>He calls or writes.</summary>
    public bool IsElsewhere { get; init; }

    /// <summary>He stands in the user's office.</summary>
    public bool IsHere => !IsElsewhere && !Player.IsOnInternationalDuty && !IsHoliday;

    /// <summary>The others train, and he goes back to them.</summary>
    public bool IsAtTraining => IsHere && !Player.IsInjured && !IsMatchDay;

    /// <summary>He wants something that the user can grant or refuse.</summary>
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

    /// <summary>He wants to leave the user's club.</summary>
    public bool IsParting =>
        Matter is EventTypes.ConcernTransferRequest or EventTypes.ManagerFallOut or EventTypes.NewChallenge or EventTypes.WantsTransfer;

    public bool IsGrownUp => Player.Age >= AgeOfFathers;

    /// <summary>He knows how good he is, and that it will not last for ever.</summary>
    public bool IsExperienced => Player.Age >= AgeOfExperience;

    /// <summary>He knows the place, and the place knows him.</summary>
    public bool IsAtHomeHere => DaysWithManager >= DaysOfAYear;

    /// <summary>He has seen more than one season from here.</summary>
    public bool HasBeenHereForYears => Player.DaysAtClub >= 2 * DaysOfAYear;

    /// <summary>How long he and the user have known each other.</summary>
    public int DaysWithManager =>
        Club.GetManagerID(Player.ClubId) is >= 0 and var manager
            ? Math.Min(Player.DaysAtClub, (Now - ManagerList.GetCurrentJobStartDate(manager)).Days)
            : Player.DaysAtClub;

    /// <summary>The user lets him go, he has agreed with another club, or he ends his career.</summary>
    public bool IsLeaving => Player.IsTransferListed || Player.PendingTransferExists || Player.IsRetiring;

    /// <summary>Who has only just moved finds no buyer, and his club looks for none.</summary>
    public bool CanBeListed => !Player.HasBeenTransferedRecently && !Player.IsRetiring;

    /// <summary>Before his contract ends, other clubs can still buy him.</summary>
    public bool CanBeSoldInTime => !Player.IsOutOfContractFor(OwnClub);

    /// <summary>Nothing drives him away.</summary>
    public bool IsContent => Player.Morale >= FairMorale && !PlayerConcernsManager.HasSeriousConcern(Player);

    /// <summary>He can go without asking anybody.</summary>
    public bool IsFreeSoon => DaysOfContract is > 0 and < LastDaysOfContract;

    public bool IsImportant => PlayerSquadStatus.Compare(Player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0;

    /// <summary>The team would be another one without him.</summary>
    public bool CarriesTeam => Player.SeasonForm >= GoodMark && BetterMates < BestMen;

    public int BetterMates => OwnClub.squad.playerData.Count(mate => mate.RatingQuick > Player.RatingQuick);

    public double DaysOfContract => Player.Contract.RemainingDays;

    /// <summary>He has played in most of the last matches.</summary>
    public bool IsRegular => HalfMatches >= MostOfThem;

    /// <summary>He hardly ever begins a match.</summary>
    public bool IsReserve => HalfMatches <= FewMatches;

    private int HalfMatches => LastMatches.Count(match => match.MinutesOf(Player.Id) >= HalfAMatch);

    /// <summary>He has had a match now and then, or none.</summary>
    public bool SeldomPlays => LastMatches.Count(HasPlayedIn) <= FewMatches;

    /// <summary>In match after match the user has done without him, though he could have played.</summary>
    public bool IsPassedOver =>
        LastMatches.Count(match => !HasPlayedIn(match) && Player.CouldPlayIn(match)) >= MatchesThatCount - FewMatches;

    /// <summary>He had at least half of the last match.</summary>
    public bool HasJustHadHisMatch => LastMatches is [.., var last] && last.MinutesOf(Player.Id) >= HalfAMatch;

    /// <summary>Who was promised matches and still wants more, or was promised one match and got its end, has no more than the letter of it.</summary>
    public bool HasHadHisWay =>
        Matter switch
        {
            EventTypes.ConcernGameTime => !WantsToPlay,
            EventTypes.DroppedLastMatch or EventTypes.PlayNextGame or EventTypes.SubbedOffAngry => HasJustHadHisMatch,
            _ => true,
        };

    public bool WantsToPlay => Player.ConcernsManagedClub is { PlayerGameTime.IsConcerned: true };

    /// <summary>He has lost all trust in the user.</summary>
    public bool HasFallenOut => Player.ConcernsManagedClub is { ManagerRelationship.IsConcerned: true };

    /// <summary>He was neither banned from the last match nor hurt.</summary>
    public bool CouldHavePlayed => LastMatches is not [.., var last] || Player.CouldPlayIn(last);

    /// <summary>There is a next match soon, and he is not banned from it.</summary>
    public bool CanPlayNext => HasMatchAhead && !Player.IsSuspendedFrom(NextMatch);

    public bool PlayedWell => Game.CurrentUserClub!.PerformanceManager.PerformanceInLastMatch(Player.Id) >= FairMark;

    /// <summary>He was taken off when there was not much left to play.</summary>
    public bool WentOffLate => Player.LastMatchGameTime >= LastMinutes;

    /// <summary>His side was already losing when he was taken off.</summary>
    public bool WentOffBehind =>
        LastMatches is [.., var last]
        && last.sub.Find(change => change.playeroffid == Player.Id) is { } change
        && last.ScoreBefore(change.time) is var (home, away)
        && (last.HomeTeamID == OwnClub.ID ? home < away : away < home);

    public bool IsDefender => (Player.FavouredPosition() & (int)PlayerPosition.Def) != 0;

    public bool PlayedToTheEnd => Player.LastMatchGameTime >= EngineQuick.FullTime;

    /// <summary>He has lately watched many a match from the bench.</summary>
    public bool SatOnBench => LastMatches.Count(IsOnBench) >= OftenOnBench;

    /// <summary>He has lately not even been in the squad, though he could have played.</summary>
    public bool SatInStand => LastMatches.Count(match => !IsInSquad(match) && Player.CouldPlayIn(match)) >= MostOfThem;

    public bool SatOnBenchInLastMatch => LastMatches is [.., var last] && IsOnBench(last);

    /// <summary>Somebody who is no better gets more.</summary>
    public bool EarnsLessThanEquals =>
        OwnClub.squad.playerData.Exists(mate => mate.Contract.Wage > Player.Contract.Wage && mate.RatingQuick <= Player.RatingQuick);

    /// <summary>The user has often refused him something, or broken his word.</summary>
    public bool IsDisappointed => Memory is { RefusalCount: > 2 } or { BrokenPromiseCount: > 2 };

    public PlayerMemory Memory => Player.ConcernsManagedClub!.PlayerMemory;

    /// <summary>His family lives in the country.</summary>
    public bool IsFromHere => Player.CountryDataID == OwnClub.AssociationID;

    /// <summary>He has bound himself to the club in the last months.</summary>
    public bool HasJustSigned =>
        Player.DaysAtClub < DaysOfFreshInk
        || TransfersController.GetInstance().TransferBidManager.HasRenewedSince(Player.Id, Now.AddDays(-DaysOfFreshInk));

    /// <summary>He has been here since he was a boy, and has asked for no other club.</summary>
    public bool HasNeverLeft =>
        HasBeenHereForYears
        && Now.AddDays(-Player.DaysAtClub) < Player.DateOfBirth.AddYears(AgeOfBoys + 1)
        && TimesAsked(EventTypes.ConcernTransferRequest) + TimesAsked(EventTypes.NewChallenge) + TimesAsked(EventTypes.ManagerFallOut) == 0;

    /// <summary>The last match of the user's club was played in its own ground.</summary>
    public bool WasAtHome => LastMatches is [.., { IsOnNeutralGround: false } last] && last.HomeTeamID == OwnClub.ID;

    /// <summary>The last match was one of those of which people speak for weeks.</summary>
    public static bool WasBig =>
        LastMatches is [.., var last]
        && (
            last.competitiontype != (int)CompetitionType.League
            || Club.AreRivals(last.HomeTeamID, last.AwayTeamID)
            || Array.TrueForAll(last.TeamIDs, club => LeagueList.GetLeaguePosition(club) <= PlacesAbove)
        );

    public bool HasWonLastMatch => LastMatches is [.., var last] && last.GetFixtureResultForTeam(OwnClub.ID) == Fixture.FixtureResult.Win;

    public bool PlaysNextAtHome => NextMatch is { IsOnNeutralGround: false } next && next.HomeTeamID == OwnClub.ID;

    /// <summary>Of those that stand in the calendar the next few.</summary>
    public static int MatchesToCome => FixtureListHelpers.GetNextClubFixtureMultiple(MatchesThatCount, OwnClub.ID).Count;

    /// <summary>Nobody has to be fit within two weeks.</summary>
    public static bool IsNextMatchFar => NextMatch == null || NextMatch.Time > Now.AddDays(DaysThatAreNear);

    /// <summary>The season is over and the next one far, and the squad is at the seaside.</summary>
    public static bool IsHoliday => IsNextMatchFar && OwnClub.GetPlayedFixturesSince(Now.AddDays(-DaysOfFarewell)).Count == 0;

    /// <summary>The user's club plays today, or has played.</summary>
    public static bool IsMatchDay => NextMatch?.Time.Date == Now.Date || OwnClub.LastFixture?.Time.Date == Now.Date;

    /// <summary>The last holidays were those of the summer.</summary>
    public static bool IsAutumn => Now.Month is >= 9 and <= 12;

    /// <summary>Whoever sits still outside needs a blanket.</summary>
    public static bool IsCold => HasSummerBreak && Now.Month is >= 10 or <= 3;

    /// <summary>Its players have their holidays in the middle of the year.</summary>
    public static bool HasSummerBreak =>
        Association.GetSeasonStartDate(OwnClub.AssociationID, Association.GetCurrentSeasonID(OwnClub.AssociationID)).Month is >= 6 and <= 8;

    /// <summary>Points or a cup are played for within two weeks, but not today.</summary>
    public static bool IsMatchNear =>
        NextMatch is { } next
        && next.Time.Date > Now.Date
        && next.Time < Now.AddDays(DaysThatAreNear)
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);

    /// <summary>The user's club plays for its country's title, or leads the way to it.</summary>
    public bool IsAmongTheBest =>
        Association.GetTopDivision(OwnClub.AssociationID)?.ClubIDs.Contains(OwnClub.ID) == true
        && Math.Min(Game.CurrentUserClub!.expectedLeaguePos, LeagueList.GetLeaguePosition(OwnClub.ID)) <= PlacesOfTheBest;

    /// <summary>It may have its place before the matches are drawn.</summary>
    public bool PlaysInContinent =>
        Competition.IsClubAlreadyIncluded(OwnClub.ID)
        || OwnClub.Schedule.Exists(entry => entry.Fixture?.Occasion == CompetitionType.Continental);

    /// <summary>The user's club plays for no other cup this season.</summary>
    public static bool IsOutOfCups =>
        !Game.GetInstance().g_season.Cups.Exists(cup => cup.InCup.Count > 1 && Cup.IsClubInCup(cup, OwnClub.ID));

    /// <summary>The first one that has not been played; in the hour of a match that is not the one on the calendar.</summary>
    public static Fixture? NextMatch =>
        FixtureListHelpers.GetNextClubFixtureMultiple(2, OwnClub.ID).Find(next => !next.fixture.IsPlayed)?.fixture;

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

    private bool HasPlayedIn(Fixture match) => match.MinutesOf(Player.Id) > 0;

    private bool IsOnBench(Fixture match) => IsInSquad(match) && !HasPlayedIn(match);

    private bool IsInSquad(Fixture match) =>
        (match.fixtureClubs ?? []).Any(side => side.playerFixtureData.Any(line => line.Id == Player.Id));
}
