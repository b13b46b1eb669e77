namespace Zor.World;

/// <summary>Builds the football world from the data file.</summary>
public static partial class StaticDataParser
{
    public const string DataFileName = "DataFile";

    /// <summary>The highest id under which the data file names a club to data packs.</summary>
    public static short MaxStaticDataClubDataID { get; set; }

    /// <summary>The highest id under which the data file names a player to data packs.</summary>
    public static int MaxStaticDataPlayerDataID { get; set; }

    /// <summary>The order is not that of the file: each step looks up what earlier ones have built.</summary>
    /// <param name="text">What <see cref="GetDataFromDataFile"/> has read.</param>
    /// <param name="withPeople">False below a save, which brings its own: then their ids are enough.</param>
    /// <exception cref="WorldDataException">The file is cut short or damaged.</exception>
    public static void PopulateStaticData(string text, bool withPeople)
    {
        try
        {
            Populate(new DataFile(text), Game.GetInstance(), withPeople);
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

    /// <exception cref="WorldDataException">The file is missing.</exception>
    public static string GetDataFromDataFile() => Assets.Text(DataFileName) ?? throw new WorldDataException(DataFileName, "is missing");

    private static void Populate(DataFile file, Game game, bool withPeople)
    {
        PopulateCountryData(file, game);
        PopulateContinentalCompetitions(file, game);
        PopulateScottishLeagueCup(game);
        PopulateContinentalEntrants(file, game);
        PopulateContinentalCupStadiums(file, game);
        PopulateCupData(file, game);
        PopulateCupWinnersData(file, game);
        PopulateSuperCupEntrants(file, game);
        PopulateLeagueData(file, game);
        PopulateUnplayableLeagueData(file, game);
        PopulateClubData(file, game);
        PopulateStadiumData(file, game);
        PopulatePlayerData(file, game, withPeople);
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
