using SQLite;

namespace Zor.World;

/// <summary>The weeks in which leagues play, as a plan on paper: fixtures get their dates from templates.</summary>
public sealed class LeagueScheduleTbl(SQLiteConnection connection) : DataServiceTbl<LeagueScheduleRec>(connection)
{
    // csharpier-ignore
    private static readonly (short League, bool Midweek, string Weeks)[] builtIn =
    [
        (28, false, "1-21,23,24,26,27,29-31,33,34,36-39"),
        (28, true, "8,20,21,26"),
        (29, false, "1-21,23,24,26,27,29-31,33,34,36-39"),
        (29, true, "2,4,8,10,12,15,17,20,21,23,25,26"),
        (30, false, "1-13,15,16,18-21,23,24,26,27,29-31,33,34,36-39"),
        (30, true, "2,4,8,10,12,15,17,20,21,23,25,26,30,36"),
        (31, false, "1-13,15,16,18-21,23,24,26,27,29-31,33,34,36-39"),
        (31, true, "2,4,8,10,12,15,17,20,21,23,25,26,30,36"),
        (32, false, "1-10,12,13,15,16,18-21,23,24,26,27,29-31,33,34,36-39"),
        (32, true, "1,2,4,8,10,12,15,17,20,21,23,25,26,30,36"),
        (89, false, "1-20,22-39"),
        (90, false, "1-20,22-39"),
        (90, true, "2,6,18,28"),
        (51, false, "1-22,24-39"),
        (52, false, "1-22,24-39"),
        (36, false, "1-19,22-33,35-37,39"),
        (36, true, "4,6,30"),
        (37, false, "1-17,19,23-33,35-37,39"),
        (37, true, "2,4,12,27,30"),
        (38, false, "1-17,19,23-33,35-37,39"),
        (38, true, "30"),
        (39, false, "1,3-9,11-19,23-39"),
        (40, false, "1,3-9,11-19,23-39"),
        (41, false, "1,3-19,23-39"),
        (41, true, "4,15,24"),
        (95, false, "1-20,25-33,35-39"),
        (96, false, "1-20,25-33,35-39"),
        (14, false, "1-36,38,39"),
        (15, false, "1-36,38,39"),
    ];

    public List<LeagueScheduleRec> ReadForLeague(int LeagueDataID) => Rows.Where(row => row.leagueId == LeagueDataID).ToList();

    /// <summary>Makes the table where it is missing and adds the rows that the game comes with.</summary>
    public void Create()
    {
        CreateTable();
        foreach (var (league, midweek, weeks) in builtIn)
        {
            var row = new LeagueScheduleRec { leagueId = league, isMidweek = midweek };
            int column = 1;
            foreach (byte week in Weeks(weeks))
                typeof(LeagueScheduleRec).GetProperty($"week{column++:00}")!.SetValue(row, week);
            dbConnection.Insert(row);
        }
    }

    /// <summary>Spells out single weeks and ranges such as "1-3,5".</summary>
    private static IEnumerable<byte> Weeks(string text)
    {
        foreach (string part in text.Split(','))
        {
            string[] ends = part.Split('-');
            int first = int.Parse(ends[0], CultureInfo.InvariantCulture);
            int last = int.Parse(ends[^1], CultureInfo.InvariantCulture);
            for (int week = first; week <= last; week++)
                yield return (byte)week;
        }
    }
}
