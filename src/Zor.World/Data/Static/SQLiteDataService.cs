using SQLite;

namespace Zor.World;

/// <summary>The read-only database of rules and layouts that comes with the game.</summary>
public sealed class SQLiteDataService
{
    public const string StaticDatabaseFilename = "StaticData.db";

    private SQLiteConnection? dbConnection;

    public ClubArchetypeTbl clubArchetypeTbl { get; set; } = null!;

    public ClubDataTbl clubDataTbl { get; set; } = null!;

    public ContinentalCompEntrantDataTbl continentalCompEntrantDataTbl { get; set; } = null!;

    public ContinentalCompScheduleTbl continentalCompScheduleTbl { get; set; } = null!;

    public CupScheduleTbl cupScheduleTbl { get; set; } = null!;

    public FormationDataTbl formationDataTbl { get; set; } = null!;

    public FormationPositionDataTbl formationPositionDataTbl { get; set; } = null!;

    public FormationSquadPositionDataTbl formationSquadPositionDataTbl { get; set; } = null!;

    public LeagueScheduleTbl leagueScheduleTbl { get; set; } = null!;

    public StadiumBuildingTbl stadiumBuildingTbl { get; set; } = null!;

    public StadiumBuildTimesTbl stadiumBuildTimesTbl { get; set; } = null!;

    public StadiumPieceCapacitiesTbl StadiumPieceCapacitiesTbl { get; set; } = null!;

    public SuperCupEntrantDataTbl SuperCupEntrantDataTbl { get; set; } = null!;

    public TransferWindowTbl transferWindowTbl { get; set; } = null!;

    public TransferTierTbl transferTierTbl { get; set; } = null!;

    public SquadCompositionTbl SquadCompositionTbl { get; set; } = null!;

    public SquadU21CompositionTbl SquadU21CompositionTbl { get; set; } = null!;

    public PreSeasonTournamentTierTbl preseasonTournamentTierTbl { get; set; } = null!;

    public LeagueToLeagueTransferTbl LeagueToLeagueTransferTbl { get; set; } = null!;

    public void Start() => OpenSQLite(StaticDatabaseFilename);

    public void OpenSQLite(string DatabaseName)
    {
        CloseConnection();
        dbConnection = Open(DbLocation(DatabaseName));
        CreateTables();
    }

    public void CloseConnection()
    {
        dbConnection?.Dispose();
        dbConnection = null;
    }

    /// <summary>
    /// Copies the packaged database into the data folder. It replaces the copy that is there only when the new one is sound.
    /// </summary>
    private static string DbLocation(string DatabaseName)
    {
        string packaged = Assets.Find(DatabaseName) ?? throw new WorldDataException(DatabaseName, "is missing");
        string destination = DataFolder.PathOf(DatabaseName);
        // Usually it is there from the last time. Then nothing is written, and careers open on a full disk too.
        if (SameContent(packaged, destination))
            return destination;
        string copy = WholeFile.PartOf(destination);
        try
        {
            GameFiles.Copy(packaged, copy);
            Test(DatabaseName, copy);
            GameFiles.Move(copy, destination);
            return destination;
        }
        finally
        {
            GameFiles.Delete(copy);
        }
    }

    private static void Test(string name, string path)
    {
        try
        {
            using var database = Open(path);
            string answer = database.ExecuteScalar<string>("PRAGMA quick_check(1)").ReplaceLineEndings(" ");
            if (answer != "ok")
                throw new WorldDataException(name, $"is damaged ({answer})");
            database.ExecuteScalar<int>($"SELECT COUNT(*) FROM {nameof(FormationDataRec)}");
        }
        catch (SQLiteException fault)
        {
            throw new WorldDataException(name, $"is damaged ({fault.Message})", fault);
        }
    }

    private static bool SameContent(string one, string other) =>
        File.Exists(other)
        && new FileInfo(one).Length == new FileInfo(other).Length
        && GameFiles.ReadAllBytes(one).AsSpan().SequenceEqual(GameFiles.ReadAllBytes(other));

    private static SQLiteConnection Open(string path) => new(path, SQLiteOpenFlags.ReadOnly, storeDateTimeAsTicks: false);

    private void CreateTables()
    {
        var connection = dbConnection!;
        clubArchetypeTbl = new ClubArchetypeTbl(connection);
        clubDataTbl = new ClubDataTbl(connection);
        leagueScheduleTbl = new LeagueScheduleTbl(connection);
        continentalCompEntrantDataTbl = new ContinentalCompEntrantDataTbl(connection);
        continentalCompScheduleTbl = new ContinentalCompScheduleTbl(connection);
        cupScheduleTbl = new CupScheduleTbl(connection);
        formationDataTbl = new FormationDataTbl(connection);
        formationPositionDataTbl = new FormationPositionDataTbl(connection);
        formationSquadPositionDataTbl = new FormationSquadPositionDataTbl(connection);
        stadiumBuildingTbl = new StadiumBuildingTbl(connection);
        stadiumBuildTimesTbl = new StadiumBuildTimesTbl(connection);
        StadiumPieceCapacitiesTbl = new StadiumPieceCapacitiesTbl(connection);
        SuperCupEntrantDataTbl = new SuperCupEntrantDataTbl(connection);
        transferWindowTbl = new TransferWindowTbl(connection);
        SquadCompositionTbl = new SquadCompositionTbl(connection);
        SquadU21CompositionTbl = new SquadU21CompositionTbl(connection);
        transferTierTbl = new TransferTierTbl(connection);
        preseasonTournamentTierTbl = new PreSeasonTournamentTierTbl(connection);
        LeagueToLeagueTransferTbl = new LeagueToLeagueTransferTbl(connection);
    }
}
