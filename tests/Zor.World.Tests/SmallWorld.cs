using System.Globalization;
using SQLite;

namespace Zor.World.Tests;

/// <summary>
/// A world of three clubs in a folder of its own. Where possible, each field holds 100 plus its number, so that no two can be confused.
/// </summary>
public sealed class SmallWorld : IDisposable
{
    public const short England = 64;
    public const string Photo = "https://pictures.test/faces/9.png";

    private readonly string folder = Directory.CreateTempSubdirectory("zor24-world-").FullName;

    public SmallWorld()
    {
        Directory.CreateDirectory(Files);
        DataFolder.Open(Path.Combine(folder, "data"));
        Settings.Close();
        Assets.World = Files;
        WriteDataFile();
        WriteDatabase();
        WritePack(DataPackConstants.DefaultPackName, """{"ClubData":[{"ID":118,"Name":"Northbridge Rovers","ShortName":"Northbridge"}]}""");
    }

    /// <summary>Rows by section and place, each a list of fields; change them and write again to damage the world.</summary>
    public List<List<string[]>> Sections { get; } =
    [
        [
            ["1", .. Fields(1, 22)],
            ["2", .. Fields(1, 22)],
            Country(),
        ],
        [Fields(0, 18, (0, "64"))],
        [League("7"), ["10", "11"], ["10", "2022", "11", "2021"], ["0"], ["0"]],
        [Club(10, 118, 40), Club(11, 219, 41), Club(12, 320, 42)],
        [Fields(0, 8, (0, "103"))],
        [Player(1), Player(2), Player(3), Player(4)],
        [
            ["1", "0"],
        ],
        [
            ["2", "0"],
        ],
        [
            ["1", "World", "0"],
            ["13", "Europe", "0"],
            ["37", "Asia", "0"],
            ["39", "South", "0"],
            ["41", "Africa", "0"],
        ],
        [
            ["13", "64", "2020", "0"],
        ],
        [
            ["1", "10", "0"],
            ["2", "10", "11"],
            ["3", "11"],
        ],
        [
            ["10", "11"],
        ],
        [Fields(0, 11, (0, "1"), (5, "10"))],
        [
            ["1", "5", "1,2,3"],
        ],
        [
            ["0", "Champions", "32", "8", "logo", "20", "4"],
            ["10", "2023", "11", "2022"],
            ["1", "Second", "32", "8", "logo", "20", "4"],
            ["0"],
        ],
        [
            ["0", "10", "0"],
            ["0", "11", "1"],
            ["0", "12", "2"],
        ],
        [
            ["0", "103"],
        ],
        [
            ["5", "11"],
        ],
        [
            ["ENG", "Main Cup", "cup.png", "5", "0", "1"],
            ["10", "2022", "11", "2021", "12", "2024"],
        ],
        [
            ["5", "12"],
        ],
        [
            ["12"],
            League("8"),
        ],
    ];

    private string Files => Path.Combine(folder, "built");

    public string PathOf(string name) => Path.Combine(Files, name);

    public void WriteDataFile() =>
        File.WriteAllText(
            PathOf(StaticDataParser.DataFileName),
            string.Join('\u0001', Sections.Select(rows => string.Join('\u0002', rows.Select(row => string.Join('\u0003', row)))))
        );

    public void WritePack(string name, string json) => File.WriteAllText(PathOf(name), json);

    public void Dispose()
    {
        Game.instance?.sqLiteDataService?.CloseConnection();
        Game.instance = null;
        Assets.World = WorldFolders.Built;
        Settings.Close();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Fields that hold 100 plus their number, with some exceptions.</summary>
    private static string[] Fields(int from, int to, params (int Field, string Value)[] special)
    {
        var fields = Enumerable.Range(from, to - from).Select(field => (100 + field).ToString(CultureInfo.InvariantCulture)).ToArray();
        foreach (var (field, value) in special)
            fields[field] = value;
        return fields;
    }

    private static string[] Country() =>
        Fields(0, 22, (0, "64"), (1, "England"), (3, "English"), (4, "1"), (6, "52.5"), (7, "-1.25"), (20, "ENG"));

    private static string[] League(string id) => Fields(0, 34, (0, id), (3, "64"), (4, "1"), (7, "3"), (13, "24"), (16, "0"));

    private static string[] Club(int id, int dataId, int rating) =>
        Fields(0, 35, (0, $"{id}"), (18, $"{dataId}"), (30, $"{rating}"), (6, "1"));

    private static string[] Player(int id) =>
        Fields(0, 24, (0, $"{id}"), (5, "64"), (6, $"{80 + id}"), (9, Photo), (13, "-1"), (16, $"{500 + id}"), (22, $"{20 + id}"));

    private void WriteDatabase()
    {
        using var database = new SQLiteConnection(PathOf(SQLiteDataService.StaticDatabaseFilename), storeDateTimeAsTicks: false);
        database.RunInTransaction(() => Fill(database));
    }

    private static void Fill(SQLiteConnection database)
    {
        database.CreateTable<FormationDataRec>();
        database.CreateTable<FormationPositionDataRec>();
        database.CreateTable<FormationSquadPositionDataRec>();
        for (int id = 0; id < 29; id++)
        {
            database.InsertOrReplace(new FormationDataRec { Id = id, Name = $"{id} {{Diamond}}" });
            database.Insert(
                new FormationSquadPositionDataRec
                {
                    FormationId = id,
                    NumDL = 2,
                    NumDML = 1,
                }
            );
            for (int place = 0; place < 11; place++)
                database.Insert(
                    new FormationPositionDataRec
                    {
                        FormationId = id,
                        XCoord = place % 7,
                        YCoord = place % 9,
                    }
                );
        }
        database.CreateTable<ClubArchetypeRec>();
        database.Insert(new ClubArchetypeRec { ClubDataId = 219, ArchetypeId = (int)ClubArchetype.Founders });
        database.CreateTable<LeagueToLeagueTransfer>();
        database.Insert(
            new LeagueToLeagueTransfer
            {
                LeagueToId = 7,
                LeagueFromId = 7,
                PLayersBoughtPerSeason = 3,
            }
        );
        database.CreateTable<TransferTierRec>();
        database.CreateTable<SquadCompositionRec>();
        database.CreateTable<SquadU21CompositionRec>();
        foreach (int least in new[] { int.MaxValue, 1_000_000, 0 })
        {
            database.InsertOrReplace(new TransferTierRec { Id = database.Table<TransferTierRec>().Count(), MinSquadValue = least });
            database.Insert(new SquadCompositionRec());
            database.Insert(new SquadU21CompositionRec());
        }
        database.CreateTable<CupScheduleRec>();
        database.Insert(
            new CupScheduleRec
            {
                cupdataid = 5,
                weeknum = "2022-08-13",
                roundname = "3",
            }
        );
        database.Insert(
            new CupScheduleRec
            {
                cupdataid = 5,
                weeknum = "2022-12-25",
                weeknum2 = "2023-01-10",
                roundname = "3",
            }
        );
        database.Insert(new CupScheduleRec { cupdataid = 5, roundname = "3" });
    }
}
