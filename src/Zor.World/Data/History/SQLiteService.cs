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

    private const string KeepsShrinking = "PRAGMA auto_vacuum = incremental";

    private SQLiteConnection connection = null!;

    /// <summary>What the slot holds already; null before the first save, and when a save could not be finished.</summary>
    private StoredHistory? stored;

    /// <summary>The slot's history and the moment of the save that is under way, with all that it brings there; missing between saves.</summary>
    private (string Path, DateTime Save, Task<UInt128[]> Writing)? waiting;

    public SQLiteService() => OpenTables(OpenEmpty());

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
        stored = null;
        OpenTables(OpenEmpty());
    }

    /// <summary>Closes the old season: its statistics become career lines, and its matches go.</summary>
    /// <remarks>The tables of the matches are emptied for all countries at once. Where the season goes on, the matches are in memory until the next save stores them again.</remarks>
    public void RemoveAllSingleSeasonData()
    {
        connection.RunInTransaction(() =>
        {
            PlayerCareerStats.PersistSeasonStats();
            Game.GetInstance().g_season.Schedule.TakeBackStoredFixtures();
            fixtureTableManager.EndOfSeason();
        });
        GiveRoomBack();
    }

    /// <summary>All of these moves, or none.</summary>
    public void AddHistory(List<Transfer> moves) => connection.RunInTransaction(() => transferHistoryTbl.Add(moves));

    /// <summary>In memory that is laid out like a file.</summary>
    private static SQLiteConnection OpenEmpty()
    {
        var history = new SQLiteConnection(
            new SQLiteConnectionString(
                "history",
                SQLiteOpenFlags.ReadWrite | SQLiteOpenFlags.Create,
                storeDateTimeAsTicks: false,
                vfsName: "memdb",
                dateTimeStringFormat: DateFormat
            )
        );
        Run(history, KeepsShrinking);
        return history;
    }

    /// <summary>A command that goes on until all of it is done, as the mapping does with queries alone.</summary>
    private static void Run(SQLiteConnection history, string command)
    {
        int result = raw.sqlite3_exec(history.Handle, command, out string fault);
        if (result != raw.SQLITE_OK)
            throw SQLiteException.New((SQLite3.Result)result, fault);
    }

    /// <summary>The matches of a season are most of a history. Without them it is as small as it was before.</summary>
    private void GiveRoomBack()
    {
        // Histories that began in earlier versions of the game have to be laid out anew once.
        bool canShrink = connection.ExecuteScalar<int>("PRAGMA auto_vacuum") > 0;
        Run(connection, canShrink ? "PRAGMA incremental_vacuum" : $"{KeepsShrinking}; VACUUM");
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
