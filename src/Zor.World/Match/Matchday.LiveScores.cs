namespace Zor.World;

/// <remarks>
/// The other matches are played before the user's own begins. He sees their goals in the minutes in which they are scored.
/// </remarks>
public partial class Matchday
{
    /// <summary>Called before the matches of an hour: removes the last scores and stores the table of the user's competition.</summary>
    public static void InitLiveScores()
    {
        if (!Constants.LIVE_SCORES_ENABLED || Game.g_matchday_nextfix is not { } own)
            return;
        Game.App.ClearLiveScores();
        Helpers.calculateTableEntries();
        if (own.competitiontype == (int)CompetitionType.League)
            SetUpLiveTable();
        else if (
            own.competitiontype == (int)CompetitionType.Continental
            && Game.g_competitions[own.CompetitionID].Status == ContinentalCompStatus.GroupStage
        )
            SetUpLiveTable(false);
    }

    /// <summary>Plays all other matches of the hour, and puts their events in order.</summary>
    public static void SetLiveScoreDataForMatchDay(Fixture fixture)
    {
        Calendar.UpdateUnplayedFixtureDate(fixture);
        Calendar.BringUpToDate();
        Game.App.g_LiveScores = Game.App.g_LiveScores.OrderBy(entry => entry.eventTime).ToList();
    }

    /// <summary>Prepares the live table of the user's league.</summary>
    public static void SetUpLiveTable()
    {
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(Game.GetCurrentUserClubID())) is not { } league)
            return;
        for (int place = 0; place < league.NumClubs; place++)
        {
            int club = league.ClubIX[place];
            var (points, difference) = (league.Figures(club).Points, league.GoalsFor[club] - league.GoalsAgainst[club]);
            AddLiveTableRow(
                new LiveTable
                {
                    clubID = league.ClubID[club],
                    leagueID = league.LeagueDataID,
                    clubName = Game.g_matchday_nextfix!.GetTeamName(league.ClubID[club]),
                    StartPosition = place + 1,
                    played = league.GamesPld[club],
                    points = points,
                    goalDifference = difference,
                }
            );
        }
    }

    /// <summary>Prepares the live table of the user's group in a continental competition.</summary>
    public static void SetUpLiveTable(bool groupStages)
    {
        var own = Game.g_matchday_nextfix!;
        if (Game.g_competitions[own.CompetitionID].Groups.Find(group => group.TeamIDs.Contains(own.UserTeamID)) is not { } found)
            return;
        for (int place = 0; place < found.NumClubs; place++)
        {
            int club = found.ClubIndex[place];
            bool hasPlayed = found.GamesPlayed.Count > 0;
            AddLiveTableRow(
                new LiveTable
                {
                    clubID = found.TeamIDs[club],
                    clubName = own.GetTeamName(found.TeamIDs[club]),
                    StartPosition = place + 1,
                    played = hasPlayed ? found.GamesPlayed[club] : 0,
                    points = hasPlayed ? 3 * found.GamesWon[club] + found.GamesDrawn[club] : 0,
                    goalDifference = hasPlayed ? found.GoalsFor[club] - found.GoalsAgainst[club] : 0,
                }
            );
        }
    }

    public static void AddLiveTableRow(LiveTable row) =>
        Game.App.g_LiveTable.Add(
            new LiveTableOutput
            {
                clubID = row.clubID,
                clubName = row.clubName,
                leagueID = row.leagueID,
                played = row.played,
                StartPosition = row.StartPosition,
                currentPosition = row.StartPosition,
                StartingGD = row.goalDifference,
                currentGoalDifference = row.goalDifference,
                startingPoints = row.points,
                currentPoints = row.points,
            }
        );

    /// <summary>
    /// Stores the events of another match, if it belongs to the user's competition or is a friendly of a club in his league.
    /// </summary>
    public static void SetTodaysFixturesLiveScores(Fixture fixture, Fixture playerNextfixture)
    {
        if (!Constants.LIVE_SCORES_ENABLED || !Concerns(fixture, playerNextfixture))
            return;
        var entry = new LiveScores
        {
            homeClubID = fixture.HomeTeamID,
            awayClubID = fixture.AwayTeamID,
            homeClubName = fixture.GetHomeTeamName(),
            awayClubName = fixture.GetAwayTeamName(),
            competitionID = fixture.CompetitionID,
        };
        fixture.red = fixture.red.OrderBy(card => card.time).ToList();
        fixture.goal = fixture.goal.OrderBy(goal => goal.time).ToList();
        foreach (var card in fixture.red)
        {
            (entry.homeScore, entry.awayScore) = fixture.ScoreBefore(card.time);
            entry.redCard = true;
            entry.cardTime = card.time;
            Add(entry, card, fixture.IsOfHomeSide(card.playerid));
        }
        (entry.homeScore, entry.awayScore, entry.redCard, entry.goalEvent) = (0, 0, false, true);
        foreach (var goal in fixture.goal)
        {
            if (fixture.IsHomeGoal(goal))
                entry.homeScore++;
            else
                entry.awayScore++;
            entry.type = goal.type;
            Add(entry, goal, fixture.IsHomeGoal(goal));
        }
        Game.App.g_allGames.Add(AddEvent(entry));
    }

    public static LiveScoresOutput AddEvent(LiveScores Event) =>
        new()
        {
            homeClubID = Event.homeClubID,
            awayClubID = Event.awayClubID,
            homeClubName = Event.homeClubName,
            awayClubName = Event.awayClubName,
            competitionID = Event.competitionID,
            homeScore = Event.homeScore,
            awayScore = Event.awayScore,
            HomeEvent = Event.isAtHome,
            redCard = Event.redCard,
            goalEvent = Event.goalEvent,
            playerID = Event.playerID,
            playerName = Event.playerName,
            eventTime = Event.eventTime,
            cardTime = Event.redCard ? Event.cardTime : 0,
            type = Event.redCard ? 0 : Event.type,
        };

    private static bool Concerns(Fixture fixture, Fixture own)
    {
        if (fixture.CompetitionID != own.CompetitionID || fixture.competitiontype != own.competitiontype)
            return false;
        int league = Club.GetLeagueDataId(Game.GetCurrentUserClubID());
        return fixture.competitiontype != (int)CompetitionType.Friendly || fixture.TeamIDs.Any(id => Club.GetLeagueDataId(id) == league);
    }

    private static void Add(LiveScores entry, GameEvent happened, bool isForHome)
    {
        entry.eventTime = happened.time;
        entry.playerID = happened.playerid;
        entry.playerName = Game.playerData(happened.playerid).ShortName;
        entry.isAtHome = isForHome;
        Game.App.g_LiveScores.Add(AddEvent(entry));
    }
}
