namespace Zor.World;

/// <summary>Builds the football world from the data file.</summary>
public static partial class StaticDataParser
{
    public const string DataFileName = "DataFile";

    /// <summary>The highest data id of a club in the data file.</summary>
    public static short MaxStaticDataClubDataID { get; set; }

    /// <summary>The highest data id of a player in the data file.</summary>
    public static int MaxStaticDataPlayerDataID { get; set; }

    /// <summary>The order is not that of the file: each step looks up what earlier ones have built.</summary>
    /// <param name="withPeople">False for a career from a save, which has its own people.</param>
    /// <exception cref="WorldDataException">The file is missing, cut short or damaged.</exception>
    public static void PopulateStaticData(bool withPeople)
    {
        try
        {
            Populate(new DataFile(GetDataFromDataFile()), Game.GetInstance(), withPeople);
        }
        catch (Exception fault) when (fault is InvalidDataException or KeyNotFoundException or ArgumentException or UriFormatException)
        {
            throw new WorldDataException(DataFileName, $"is damaged ({fault.Message})", fault);
        }
        catch (SQLite.SQLiteException fault)
        {
            throw new WorldDataException(SQLiteDataService.StaticDatabaseFilename, $"is damaged ({fault.Message})", fault);
        }
    }

    private static byte[] GetDataFromDataFile() => Assets.Bytes(DataFileName) ?? throw new WorldDataException(DataFileName, "is missing");

    private static void Populate(DataFile file, Game game, bool withPeople)
    {
        PopulateCountryData(file, game);
        PopulateContinentalCompetitions(file, game);
        PopulateDomesticGroups(game);
        PopulateContinentalEntrants(file, game);
        PopulateContinentalCupStadiums(file, game);
        PopulateCupData(file, game);
        PopulateCupWinnersData(file, game);
        PopulateSuperCupEntrants(file, game);
        PopulateLeagueData(file, game);
        PopulateUnplayableLeagueData(file, game);
        PopulateClubData(file, game);
        PopulateStadiumData(file, game);
        if (withPeople)
            PopulatePlayerData(file, game);
        PopulateInternationalTeamData(file, game);
        PopulateInternationalCupsData(file, game);
        PopulateInternationalCupHonours(file, game);
        PopulateInternationalCompetitions(game);
        FormationData.Initialise();
        if (withPeople)
            PopulatePeople(file, game);
    }

    private static void PopulatePeople(DataFile file, Game game)
    {
        PopulateManagerData(file, game);
        PopulatePlayerAttributesRank(file, game);
        PopulateClubRivals(file, game);
        PopulatePlayerClubData(file, game);
        PopulateInternationalPlayersData(file, game);
        PopulateInternationalRetireesData(file, game);
    }
}
