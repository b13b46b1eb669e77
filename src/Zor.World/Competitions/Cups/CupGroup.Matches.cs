namespace Zor.World;

/// <remarks>The matches of a group and the table that follows from them.</remarks>
public partial class CupGroup
{
    private const int KickOff = 20;
    private const string Stage = "group-stage";

    /// <summary>The club at a place of the table, counted from 0.</summary>
    public short ClubAt(int place) => TeamIDs[ClubIndex[place]];

    /// <summary>Lays out the matchdays of a group whose clubs are known.</summary>
    /// <param name="startdate">Used only for competitions without planned days.</param>
    public static void Init(CupGroup group, int compID, int groupNum, int numrounds, byte numteams, DateTime startdate)
    {
        if (numteams % 2 != 0)
            Debug.LogError($"CUPGROUP_init() - ERROR - Group :{groupNum} has {numteams} teams!!");
        group.ClubIndex = Helpers.CreateShuffledRangedList(numteams);
        (group.NumClubs, group.GroupNumber) = (numteams, groupNum);
        short[] slots = new short[numteams];
        for (int i = 0; i < numteams; i++)
            slots[group.ClubIndex[i]] = group.TeamIDs[i];
        group.AddMatches(compID, slots, numrounds, startdate.AddHours(KickOff));
    }

    /// <summary>Counts the table anew from all matches that are played.</summary>
    public void Recount()
    {
        (GamesPlayed, GamesWon, GamesDrawn) = (Zeros<byte>(), Zeros<byte>(), Zeros<byte>());
        (GoalsFor, GoalsAgainst) = (Zeros<short>(), Zeros<short>());
        Form = [.. Enumerable.Repeat("", NumClubs)];
        foreach (var match in Turns.SelectMany(turn => turn.Fixture).Where(match => match.IsPlayed))
        {
            Count(match.HomeTeamID, match.homeScore, match.awayScore);
            Count(match.AwayTeamID, match.awayScore, match.homeScore);
        }
        Helpers.SortGroupTables(this);

        List<T> Zeros<T>()
            where T : struct => [.. new T[NumClubs]];
    }

    internal void AddMatches(int compID, short[] slots, int numrounds, DateTime first)
    {
        var game = Game.GetInstance();
        var planned = game.g_competitions[compID].GroupStageConfig.FirstOrDefault()?.FixtureWeekNums;
        var day = first;
        foreach (var (matchday, pairs) in FixtureData.GetFixtureArray(slots.Length, numrounds).Index())
        {
            if (planned != null)
                day = Schedule.GetFutureYearDateForContinental(planned[matchday], game.CurrentDate).AddHours(KickOff);
            if (matchday == Turns.Count)
                Turns.Add(new Turn());
            Turns[matchday].Date = day;
            Turns[matchday].Fixture = [];
            foreach (var (place, pair) in pairs.Index())
            {
                // Without planned days, the second match of a matchday is two days later.
                var time = planned == null && place > 0 ? day.AddDays(2) : day;
                var match = new Fixture
                {
                    competitiontype = (int)CompetitionType.Continental,
                    CompetitionID = compID,
                    StageName = Stage,
                    Group = GroupNumber,
                    Time = time,
                };
                match.SetTeamsAndStadium(slots[pair[0]], slots[pair[1]]);
                Turns[matchday].Fixture.Add(match);
                game.g_season.Schedule.AddFixtureWithReschedule(match, time);
            }
            if (planned == null)
                day = NextUnplanned(day, isSameMonth: matchday % 2 == 0);
        }
    }

    /// <summary>The next matchday without a plan: the evening before the second or the fourth Wednesday of a month.</summary>
    private static DateTime NextUnplanned(DateTime day, bool isSameMonth)
    {
        var month = isSameMonth ? day : day.AddMonths(1);
        return TimeDateHelpers
            .GetNthDayOfMonth(isSameMonth ? 4 : 2, DayOfWeek.Wednesday, month.Month, month.Year)
            .AddDays(-1)
            .AddHours(KickOff);
    }

    private void Count(short team, int scored, int conceded)
    {
        int place = TeamIDs.IndexOf(team);
        if (place < 0)
            return;
        GamesPlayed[place]++;
        GoalsFor[place] += (short)scored;
        GoalsAgainst[place] += (short)conceded;
        if (scored > conceded)
            GamesWon[place]++;
        else if (scored == conceded)
            GamesDrawn[place]++;
        Form[place] +=
            scored > conceded ? 'W'
            : scored == conceded ? 'D'
            : 'L';
    }
}
