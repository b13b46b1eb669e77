namespace Zor.World;

/// <summary>The grounds that clubs start with, and what their pieces hold.</summary>
public static partial class StadiumStaticData
{
    public static bool isLoaded { get; private set; }

    /// <summary>The ground with which each club starts, by the club's data id.</summary>
    public static OrderedDictionary<short, StadiumBuilding> StadiumList { get; private set; } = [];

    /// <summary>The seats of the pieces, by their level.</summary>
    public static Dictionary<short, StadiumCapacities> StadiumPieceCapacitiesList { get; private set; } = [];

    /// <summary>How long the pieces take to build, by their level.</summary>
    public static Dictionary<short, StadiumBuildTimes> StadiumPieceConstructDaysList { get; private set; } = [];

    /// <summary>Reads the tables once in a run.</summary>
    public static void Load()
    {
        if (isLoaded)
            return;
        var tables = Game.GetInstance().StaticTables;
        StadiumList = new(
            tables
                .stadiumBuildingTbl.GetItems()
                .Select(row =>
                    KeyValuePair.Create(row.clubId, new StadiumBuilding { stands = row.BuildStandList(), roof = row.BuildRoofList() })
                )
        );
        StadiumPieceCapacitiesList = tables
            .StadiumPieceCapacitiesTbl.GetItems()
            .ToDictionary(row => row.pieceId, row => new StadiumCapacities(row));
        StadiumPieceConstructDaysList = tables
            .stadiumBuildTimesTbl.GetItems()
            .ToDictionary(row => row.level, row => new StadiumBuildTimes(row));
        isLoaded = true;
    }

    /// <summary>The eight pieces of a ground: even places are stands, odd ones corners.</summary>
    public sealed class StadiumBuilding
    {
        public byte[] stands { get; set; } = new byte[8];

        public byte[] roof { get; set; } = new byte[8];
    }
}
