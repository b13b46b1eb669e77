namespace Zor.World;

/// <summary>All that is special about one competition of clubs. A further one needs a row here, its number and its data.</summary>
public sealed partial record CompetitionRules(CompetitionID ID)
{
    private static readonly Dictionary<int, CompetitionRules> All = new CompetitionRules[][] { InEurope, Overseas, InOneCountry }
        .SelectMany(rows => rows)
        .ToDictionary(rules => (int)rules.ID);

    /// <summary>The rules for competitions without a row, such as the tournaments of national teams.</summary>
    private static readonly CompetitionRules Usual = new(CompetitionID.None);

    /// <summary>The continents whose clubs play in it; the first is its home.</summary>
    public Continent[] Continents { get; init; } = [];

    /// <summary>The name of its part of the world, in English.</summary>
    public string Region { get; init; } = "N/A";

    /// <summary>The month in which it starts, not counting any rounds before its groups.</summary>
    public int StartMonth { get; init; } = 9;

    /// <summary>
    /// Whether some of its matches are played in the two months before its first month, so that the edition is made earlier.
    /// </summary>
    public bool BeginsInSummer { get; init; }

    /// <summary>
    /// Whether an edition is only made when the winners who play in it are known, and not with the continent's other competitions.
    /// </summary>
    public bool WaitsForWinners { get; init; }

    /// <summary>The competition whose groups send clubs here, and with whose knockout it begins.</summary>
    public CompetitionID? BeginsWithKnockoutOf { get; init; }

    /// <summary>The better competition, from which clubs come down into this one.</summary>
    public CompetitionID? Above { get; init; }

    /// <summary>Makes an edition for a season.</summary>
    public Action<Competition, string> Begin { get; init; } = (_, _) => { };

    /// <summary>A cup of one country that runs like a continental competition.</summary>
    public DomesticGroups? Domestic { get; init; }

    /// <summary>Whether only winners of other competitions play in it, in one match or three. No league place leads there.</summary>
    public bool IsForHolders { get; init; }

    /// <summary>Whether ties have two legs. Short cups decide each tie in one match.</summary>
    public bool HasTwoLegs => !IsForHolders && Domestic == null;

    /// <summary>The rounds that it must have, each with its stage and its number of clubs.</summary>
    public string Rounds { get; init; } = "";

    /// <summary>The month of the first match in the groups.</summary>
    public int GroupMonth { get; init; }

    /// <summary>When the knockout begins if its days are not planned: so many years after the groups, in this month.</summary>
    public (int Years, int Month) UnplannedKnockout { get; init; } = (0, 6);

    /// <summary>Whether its clubs enter the cups of their countries later than others.</summary>
    public bool LeadsPastFirstRounds { get; init; }

    /// <summary>How many clubs each country sends.</summary>
    public IEnumerable<KeyValuePair<string, int>> Places { get; init; } = [];

    /// <summary>Whether a title holder who has no place by the table of his league enters instead of the last club of the last country.</summary>
    public bool GivesLastPlaceToHolder { get; init; }

    /// <summary>How many places too many the data give each country.</summary>
    public int PlacesTooMany { get; init; }

    /// <summary>Whether a random club enters when last season's table has too few clubs.</summary>
    public bool DrawsMissingClubs { get; init; }

    /// <summary>The club that holds the title until it is won for the first time in the career.</summary>
    public short UsualHolder { get; init; }

    /// <summary>
    /// The leagues, and how many of their best clubs, from which a winner is drawn in a career that does not play the competition.
    /// </summary>
    public (int League, int Clubs)[] StrongLeagues { get; init; } = [];

    public ContinentalPrizes Prizes { get; init; } = new();

    /// <summary>Whether the title, or a lost final, brings a club money and better players.</summary>
    public bool IsGreatTitle { get; init; } = true;

    public TextKey DefaultName { get; init; } = "continental-cup";

    /// <summary>The number of the competition in data packs; 0 if they don't name it.</summary>
    public int PackCode { get; init; }

    public static IEnumerable<CompetitionRules> OfClubs => All.Values;

    public static CompetitionRules Of(int competition) => All.GetValueOrDefault(competition, Usual);

    /// <summary>The competition that runs a domestic cup; null for a cup that needs none.</summary>
    public static CompetitionRules? OfCup(int cupDataID) => All.Values.FirstOrDefault(rules => rules.Domestic?.CupDataID == cupDataID);

    public static IEnumerable<CompetitionRules> ThatLeadPastFirstRounds(int country) =>
        All.Values.Where(rules => rules.LeadsPastFirstRounds && (int)rules.Continents[0] == CountryData.GetContinent(country));

    /// <summary>Whether clubs of a country on its continent can play in it.</summary>
    public bool Concerns(int country) => Domestic == null || Domestic.Country == country;
}
