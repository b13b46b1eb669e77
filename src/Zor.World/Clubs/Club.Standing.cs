namespace Zor.World;

public partial class Club
{
    private const int AsExpectedWithin = 2;
    private const int MidSeason = 16;
    private const int SeasonFinish = 31;

    /// <summary>The place in its league that the club's best players promise, 0 for the top.</summary>
    public byte PredictedLeaguePosition
    {
        get
        {
            var clubs = Game.GetInstance().g_ClubData;
            byte own = GetTopFifteenTeamDisplayRating(BestFifteen);
            byte place = 0;
            bool isBehind = false;
            foreach (short id in CurrentLeague?.ClubID ?? [])
            {
                if (id == ID)
                    isBehind = true;
                else if (
                    id != 0
                    && clubs[id].GetTopFifteenTeamDisplayRating(BestFifteen) is var other
                    && (other > own || other == own && !isBehind)
                )
                    place++;
            }
            return place;
        }
    }

    /// <summary>The place in the table, 1 for the top; 0 for a club whose league is not played.</summary>
    public byte PredictedLeaguePos => LeagueList.GetLeaguePosition(ID);

    public int ClubPerformanceInLeague
    {
        get
        {
            int place = PredictedLeaguePos;
            int difference = PredictedLeaguePosition - place;
            if (Math.Abs(difference) <= AsExpectedWithin)
                return LeaguePerformanceAsExpected;
            return difference > 0 ? LeaguePerformanceBetterThanExpected : LeaguePerformanceWorseThanExpected;
        }
    }

    public short NumberOfGamesPlayedThisSeason =>
        (short)Game.GetInstance().g_season.Schedule.Index.OfTeam(ID, GameMode.Club).Count(fixture => fixture.IsPlayed);

    /// <summary>-1 for a club whose league is not played.</summary>
    public short NumberOfLeagueGamesPlayed => CurrentLeague is { } league ? league.GetNumGamesPlayed(ID) : (short)-1;

    private ChosenLeague? CurrentLeague => Game.GetInstance().g_season.Leagues.Find(league => league.ClubID.Contains(ID));

    /// <summary>Whether both clubs are expected at about the same place; the later in the season, the closer they must be.</summary>
    public static bool IsKeyGame(short clubid1, short clubid2)
    {
        int games = Game.clubData(clubid1)!.NumberOfLeagueGamesPlayed;
        int distance = Math.Abs(Game.clubData(clubid1)!.PredictedLeaguePosition - Game.clubData(clubid2)!.PredictedLeaguePosition);
        return games >= SeasonFinish ? distance <= 2 : games >= MidSeason && distance <= 4;
    }

    /// <summary>The round of the cup that the club should reach.</summary>
    public short GetExpectedCupPosition(Cup cup)
    {
        int place = cup.InCup.OrderByDescending(id => Game.clubData(id)!.AverageRating).ToList().IndexOf(ID);
        int rounds = cup.NumRounds;
        return (short)(
            place < 2 ? rounds
            : place < 4 ? rounds - 1
            : place < 8 ? rounds - 2
            // One round less for every eight clubs that are better.
            : Math.Max(rounds - 2 - place / 8, 1)
        );
    }
}
