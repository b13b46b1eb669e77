namespace Zor.World;

/// <summary>All that makes one competition of clubs what it is. A new one is a row here, its number and its data.</summary>
public sealed partial record CompetitionRules(CompetitionID ID)
{
    private static readonly Dictionary<int, CompetitionRules> All = new CompetitionRules[][] { InEurope, Overseas, InOneCountry }
        .SelectMany(rows => rows)
        .ToDictionary(rules => (int)rules.ID);

    /// <summary>What holds for competitions without a row, such as the tournaments of national teams.</summary>
    private static readonly CompetitionRules Usual = new(CompetitionID.None);

    /// <summary>The first is its home.</summary>
    public Continent[] Continents { get; init; } = [];

    /// <summary>In plain English.</summary>
    public string Region { get; init; } = "N/A";

    /// <summary>The month in which it starts; whatever comes before its groups has begun by then.</summary>
    public int StartMonth { get; init; } = 9;

    /// <summary>Whether something is played in the two months before, and the edition is made for it.</summary>
    public bool BeginsInSummer { get; init; }

    /// <summary>Whether an edition waits until its entrants are known, and is not made with those of its continent.</summary>
    public bool WaitsForWinners { get; init; }

    /// <summary>The competition whose groups send clubs here, and with whose knockout it begins.</summary>
    public CompetitionID? BeginsWithKnockoutOf { get; init; }

    /// <summary>The better competition, from which clubs come down into this one.</summary>
    public CompetitionID? Above { get; init; }

    /// <summary>Makes an edition for a season.</summary>
    public Action<Competition, string> Begin { get; init; } = (_, _) => { };

    /// <summary>A cup of one country that runs like a continental competition.</summary>
    public DomesticGroups? Domestic { get; init; }

    /// <summary>Whether winners of other competitions meet for a match or three, to which no league leads.</summary>
    public bool IsForHolders { get; init; }

    /// <summary>Short cups decide each tie in one match.</summary>
    public bool HasTwoLegs => !IsForHolders && Domestic == null;

    /// <summary>The rounds that its draws expect, each with its stage and clubs.</summary>
    public string Rounds { get; init; } = "";

    /// <summary>The month of the first match in the groups.</summary>
    public int GroupMonth { get; init; }

    /// <summary>When the knockout begins where nobody has planned its days: so many years after the groups, in this month.</summary>
    public (int Years, int Month) UnplannedKnockout { get; init; } = (0, 6);

    /// <summary>Whether its clubs enter the cups of their countries later than others.</summary>
    public bool LeadsPastFirstRounds { get; init; }

    /// <summary>How many clubs each country sends.</summary>
    public IEnumerable<KeyValuePair<string, int>> Places { get; init; } = [];

    /// <summary>What the data count too many for each country.</summary>
    public int PlacesTooMany { get; init; }

    /// <summary>Whether chance names a club where last season's table has too few.</summary>
    public bool DrawsMissingClubs { get; init; }

    /// <summary>Who holds the title as long as nobody has won it in the career.</summary>
    public short UsualHolder { get; init; }

    /// <summary>Whose best clubs may win it in a career that does not play it.</summary>
    public (int League, int Clubs)[] StrongLeagues { get; init; } = [];

    public ContinentalPrizes Prizes { get; init; } = new();

    /// <summary>Whether a title, or a lost final, changes how a club stands in the world.</summary>
    public bool IsGreatTitle { get; init; } = true;

    public TextKey DefaultName { get; init; } = "continental-cup";

    /// <summary>The number by which data packs call it; 0 for one that they don't name.</summary>
    public int PackCode { get; init; }

    public static IEnumerable<CompetitionRules> OfClubs => All.Values;

    public static CompetitionRules Of(int competition) => All.GetValueOrDefault(competition, Usual);

    /// <summary>The competition as which a domestic cup is played; null for a usual cup.</summary>
    public static CompetitionRules? OfCup(int cupDataID) => All.Values.FirstOrDefault(rules => rules.Domestic?.CupDataID == cupDataID);

    public static IEnumerable<CompetitionRules> ThatLeadPastFirstRounds(int country) =>
        All.Values.Where(rules => rules.LeadsPastFirstRounds && (int)rules.Continents[0] == CountryData.GetContinent(country));

    /// <summary>Whether it matters to a country of its continent.</summary>
    public bool Concerns(int country) => Domestic == null || Domestic.Country == country;
}
