/*
 * Builds a league from one row of data, its club ids and a flat list of past winners. The
 * constructor reads the fields, filters the honours, and then corrects the rounds, months and
 * promotion places. Where several steps set the same month, the last one wins. The partners on the
 * transfer market are added later, through LoadStaticSQLiteData.
 */
namespace Zor.World;

public partial class LeagueData
{
    /// <summary>
    /// The highest field read is 33, so a row needs 34.
    /// </summary>
    private const int LeastFields = 34;
    private const int WeeksOfData = 48;
    private const int WeeksOfYear = 52;

    /// <summary>Each step can change the months of the season, so their order matters.</summary>
    public LeagueData(DataRow row, List<short> clubIDs, List<short> honours)
    {
        if (row.Count < LeastFields)
            throw new InvalidDataException($"the row of league {row.Int(0)} has {row.Count} fields and not {LeastFields}");
        ReadFields(row);
        ClubIDs = clubIDs;
        // The honours are filtered by the months as the row gives them, before the steps below
        // replace any.
        LoadHonours(honours);
        if (SeasonOneStart == 0)
            SeasonOneStart = 12;
        // Only 2, 3 and 4 rounds are kept; 0, 1 or 5 become 2.
        if (NumRounds is < 2 or > 4)
        {
            DebugZor.Log(
                $"Numrounds was {NumRounds} for league id {Id} ({Name} in {AssociationID}) -- this crashes the game so setting to 2 for now"
            );
            NumRounds = 2;
        }
        SetMonthsOfAssociation();
        SetMonthsOfContinent();
        // Overrides the number from the row for these two leagues.
        if (Id is 3 or 40)
            NumPromoted = 2;
    }

    private void ReadFields(DataRow row)
    {
        Id = row.Short(0);
        AssociationID = row.Short(3);
        Division = row.Byte(4);
        Name = "League " + row.Text(4);
        NumPromoted = row.Byte(5);
        NumRelegated = row.Byte(6);
        NumRounds = row.Byte(7);
        NumPlayoffRelegated = row.Byte(8);
        NumPlayoffPromoted = row.Byte(9);
        NumTeams = row.Byte(10);
        SeasonOneStart = row.Byte(11);
        // Field 16 takes precedence as the last month; field 12 counts only when field 16 is 0.
        SeasonOneEnd = row.Int(16) != 0 ? row.Byte(16) : row.Byte(12);
        // Stretches a week on a scale of 48 to one of 52, rounding up: 10 gives 10.83 and so 11,
        // and 24 gives 26. Values above 48 are held at 52.
        SeasonOneBreak = (byte)Math.Min(MathF.Ceiling((float)row.Byte(13) / WeeksOfData * WeeksOfYear), WeeksOfYear);
        SeasonOneBreakLength = row.Byte(14);
        BeginTransferMonth = row.Short(19);
        BeginTransferDay = row.Short(20);
        EndTransferMonth = row.Short(21);
        EndTransferDay = row.Short(22);
        TopTierContAuto = row.Byte(29);
        TopTierContQual = row.Byte(30);
        SecTierContAuto = row.Byte(31);
        SecTierContQual = row.Byte(32);
        Foreigners = row.Byte(33);
    }

    /// <summary>Keeps only titles of seasons that end before the career begins.</summary>
    private void LoadHonours(List<short> honours)
    {
        // The list holds pairs of club and year, so with an odd count no honours are loaded at
        // all.
        if (honours.Count % 2 != 0)
            return;
        // A season from month 7 to 6 crosses the new year, so a title of the start year itself is
        // already won; one from 3 to 10 is not over, and the year before is the last that counts.
        bool crossesNewYear = SeasonOneStart >= SeasonOneEnd;
        int lastYear = crossesNewYear ? Game.GameStartDate.Year : Game.GameStartDate.Year - 1;
        // Runs from the end, and TryAdd keeps the first entry for a year, so of two pairs with the
        // same year the later in the list stays.
        for (int i = honours.Count - 2; i >= 0; i -= 2)
            if (honours[i + 1] <= lastYear)
                Honours.TryAdd(honours[i + 1], honours[i]);
    }

    private void SetMonthsOfAssociation()
    {
        const int Argentina = 13,
            Chile = 41,
            Uruguay = 232;
        switch (AssociationID)
        {
            case Argentina or Uruguay:
                SeasonOneEnd = 11;
                break;
            case Association.BrazilID:
                SeasonOneEnd = 1;
                break;
            case Chile:
                SeasonOneEnd = 9;
                break;
            case Association.SpainID or Association.ItalyID:
                SeasonOneEnd = 6;
                break;
            case Association.SaudiArabiaID:
                (SeasonOneStart, SeasonOneEnd) = (3, 12);
                break;
        }
    }

    /// <summary>Leagues that send clubs to continental competitions follow the months of their continent.</summary>
    private void SetMonthsOfContinent()
    {
        // The competitions must be loaded before the leagues are built, as without a place for the
        // association in one of them the months stay as they are. Otherwise both months are
        // replaced, even those just set for the association.
        var competitions = Game.GetInstance().g_competitions.Values;
        if (!competitions.Any(competition => competition.Associations.Exists(place => place.associd == AssociationID)))
            return;
        (SeasonOneStart, SeasonOneEnd) = (Continent)CountryData.GetContinent(AssociationID) switch
        {
            Continent.SouthAmerica or Continent.NorthAmerica => ((byte)1, (byte)11),
            Continent.Asia or Continent.Australia => ((byte)3, (byte)10),
            _ => ((byte)7, (byte)6),
        };
    }

    /// <summary>
    /// Rows are added to those already held, so each load should happen once.
    /// </summary>
    public void LoadStaticSQLiteData(IEnumerable<LeagueToLeagueTransfer> rows) => LeagueToLeagueTransfer.List.AddRange(rows);
}
