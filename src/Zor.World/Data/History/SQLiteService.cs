using SQLite;
using SQLitePCL;

namespace Zor.World;

/// <summary>The history of the career in play: what its game file does not hold.</summary>
/// <remarks>
/// A career works on its own copy in memory, and a save writes that to the slot. If events went into the slot at once, a user who leaves
/// without saving and opens the career again would find them there twice.
/// </remarks>
public sealed partial class SQLiteService
{
    /// <summary>The format of the dates in all tables.</summary>
    public const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    private const string KeepsShrinking = "PRAGMA auto_vacuum = incremental";

    private SQLiteConnection connection = null!;

    /// <summary>What the slot's history holds; null before the first save, and when a save could not be finished.</summary>
    private StoredHistory? stored;

    /// <summary>
    /// The save that is under way: the path of the slot's history, the moment of the save, and the task that writes the changes. Null
    /// between saves.
    /// </summary>
    private (string Path, DateTime Save, Task<UInt128[]> Writing)? waiting;

    /// <summary>Whether the history was later than the game file, and has lost what came after it.</summary>
    public bool HasGoneBack { get; private set; }

    public SQLiteService() => OpenTables(OpenEmpty());

    public static SQLiteService Current => Game.GetInstance().sqLiteService;

    public SaveInfoTbl saveInfoTbl { get; private set; } = null!;

    public FixtureTableManager fixtureTableManager { get; private set; } = null!;

    public CareerItemTbl careerTbl { get; private set; } = null!;

    public InternationalCareerItemTbl internationalCareerTbl { get; private set; } = null!;

    public PlayerInjuryTbl playerInjuryTbl { get; private set; } = null!;

    public ClubTransferRequirementsTbl ClubTransferRequirementsTbl { get; private set; } = null!;

    public SquadActivityRoleDataTbl squadActivityRoleDataTbl { get; private set; } = null!;

    public TransferHistoryTbl transferHistoryTbl { get; private set; } = null!;

    public PlayerAwardTbl playerAwardTbl { get; private set; } = null!;

    public BestTeamAwardTbl bestTeamAwardTbl { get; private set; } = null!;

    public ClubMonthTbl clubMonthTbl { get; private set; } = null!;

    public FinalTableTbl finalTableTbl { get; private set; } = null!;

    /// <summary>Drops the history in memory, with all that has not been saved.</summary>
    public void CloseConnection() => connection.Dispose();

    /// <summary>Gives a new career an empty history.</summary>
    public void NewGameStarted()
    {
        CloseConnection();
        stored = null;
        OpenTables(OpenEmpty());
    }

    /// <summary>Closes the old season: keeps the players' statistics and removes the matches.</summary>
    /// <remarks>
    /// This empties the tables of matches for all countries at once. In countries whose season goes on, the matches stay in memory, and the
    /// next save stores them again.
    /// </remarks>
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

    /// <summary>Stores all of these moves, or none.</summary>
    public void AddHistory(List<Transfer> moves) => connection.RunInTransaction(() => transferHistoryTbl.Add(moves));

    /// <summary>An empty database in memory, laid out like a file.</summary>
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

    /// <summary>Runs a command until all of it is done. The database library itself only does so for queries.</summary>
    private static void Run(SQLiteConnection history, string command)
    {
        int result = raw.sqlite3_exec(history.Handle, command, out string fault);
        if (result != raw.SQLITE_OK)
            throw SQLiteException.New((SQLite3.Result)result, fault);
    }

    /// <summary>Makes the history small again after a season, since most of it are the season's matches.</summary>
    private void GiveRoomBack()
    {
        // Histories of older careers have to be laid out again once.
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
        squadActivityRoleDataTbl = new SquadActivityRoleDataTbl(connection);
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
        squadActivityRoleDataTbl.CreateTable();
        transferHistoryTbl.CreateTable();
        saveInfoTbl.CreateTable();
        clubMonthTbl.CreateTable();
        finalTableTbl.CreateTable();
    }
}
