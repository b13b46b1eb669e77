using SQLite;
using SQLitePCL;

namespace Zor.World;

/// <summary>The history of the career in play: what its game file does not hold.</summary>
/// <remarks>
/// A career works on a copy of its own in memory, and a save writes that to the slot. If what happens between two saves went into the slot at once,
/// somebody who leaves without saving and opens the career again would live through it twice.
/// </remarks>
public sealed partial class SQLiteService
{
    /// <summary>Of the dates in all tables.</summary>
    public const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Of the file that waits until the game file is in its place, or nobody uses the history before it.</summary>
    internal const string WaitingEnding = ".new";

    private SQLiteConnection connection = null!;

    /// <summary>The slot's next history, and where it belongs; missing between saves.</summary>
    private (string Path, string Place)? waiting;

    /// <summary>Ends when all of it is on the disk.</summary>
    private Task writing = Task.CompletedTask;

    public SQLiteService() => OpenTables(Open(":memory:"));

    public static SQLiteService Current => Game.GetInstance().sqLiteService;

    public SaveInfoTbl saveInfoTbl { get; private set; } = null!;

    public FixtureTableManager fixtureTableManager { get; private set; } = null!;

    public CareerItemTbl careerTbl { get; private set; } = null!;

    public InternationalCareerItemTbl internationalCareerTbl { get; private set; } = null!;

    public PlayerInjuryTbl playerInjuryTbl { get; private set; } = null!;

    public ClubTransferRequirementsTbl ClubTransferRequirementsTbl { get; private set; } = null!;

    public TransferHistoryTbl transferHistoryTbl { get; private set; } = null!;

    public PlayerAwardTbl playerAwardTbl { get; private set; } = null!;

    public BestTeamAwardTbl bestTeamAwardTbl { get; private set; } = null!;

    public ClubMonthTbl clubMonthTbl { get; private set; } = null!;

    public FinalTableTbl finalTableTbl { get; private set; } = null!;

    /// <summary>A career that is dropped takes with it what it has not saved.</summary>
    public void CloseConnection() => connection.Dispose();

    /// <summary>A new career begins without a history.</summary>
    public void NewGameStarted()
    {
        CloseConnection();
        OpenTables(Open(":memory:"));
    }

    /// <summary>Closes the old season: its statistics become career lines, and its matches go.</summary>
    /// <remarks>The tables of the matches are emptied for all countries at once. Where the season goes on, the matches are in memory until the next save stores them again.</remarks>
    public void RemoveAllSingleSeasonData() =>
        connection.RunInTransaction(() =>
        {
            PlayerCareerStats.PersistSeasonStats();
            Game.GetInstance().g_season.Schedule.TakeBackStoredFixtures();
            fixtureTableManager.EndOfSeason();
        });

    /// <summary>All of these moves, or none.</summary>
    public void AddHistory(List<Transfer> moves) => connection.RunInTransaction(() => transferHistoryTbl.Add(moves));

    private static SQLiteConnection Open(string path) =>
        new(
            new SQLiteConnectionString(
                path,
                SQLiteOpenFlags.ReadWrite | SQLiteOpenFlags.Create,
                storeDateTimeAsTicks: false,
                dateTimeStringFormat: DateFormat
            )
        );

    private static void Copy(SQLiteConnection from, SQLiteConnection to)
    {
        using var copy = raw.sqlite3_backup_init(to.Handle, "main", from.Handle, "main");
        int result = copy.IsInvalid ? raw.sqlite3_errcode(to.Handle) : raw.sqlite3_backup_step(copy, -1);
        if (result != raw.SQLITE_DONE)
            throw SQLiteException.New((SQLite3.Result)result, raw.sqlite3_errstr(result).utf8_to_string());
    }

    private void OpenTables(SQLiteConnection history)
    {
        connection = history;
        careerTbl = new CareerItemTbl(connection);
        internationalCareerTbl = new InternationalCareerItemTbl(connection);
        playerInjuryTbl = new PlayerInjuryTbl(connection);
        ClubTransferRequirementsTbl = new ClubTransferRequirementsTbl(connection);
        fixtureTableManager = new FixtureTableManager(connection);
        saveInfoTbl = new SaveInfoTbl(connection);
        transferHistoryTbl = new TransferHistoryTbl(connection);
        playerAwardTbl = new PlayerAwardTbl(connection);
        bestTeamAwardTbl = new BestTeamAwardTbl(connection);
        clubMonthTbl = new ClubMonthTbl(connection);
        finalTableTbl = new FinalTableTbl(connection);
        CreateTables();
    }

    private void CreateTables()
    {
        careerTbl.CreateTable();
        internationalCareerTbl.CreateTable();
        playerAwardTbl.CreateTable();
        playerInjuryTbl.CreateTable();
        bestTeamAwardTbl.CreateTable();
        ClubTransferRequirementsTbl.CreateTable();
        fixtureTableManager.CreateTables();
        transferHistoryTbl.CreateTable();
        saveInfoTbl.CreateTable();
        clubMonthTbl.CreateTable();
        finalTableTbl.CreateTable();
    }
}
