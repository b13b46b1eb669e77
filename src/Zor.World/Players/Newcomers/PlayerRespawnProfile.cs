namespace Zor.World;

/// <summary>
/// How many players each nationality had when the career began, and has now. When a star retires, his replacement comes from a country that
/// has lost stars.
/// </summary>
public partial class PlayerRespawnProfile
{
    private const int Lines = 4;
    private const int AgeCategories = 3;
    private const int YouthAgeCategories = 2;
    private const int Bands = 6;
    private const int AllAges = 2;

    /// <summary>
    /// Nationalities with their weights, by line and band, for the best players of the user's academy, who may come from anywhere.
    /// </summary>
    public List<int[]>[,] nationalitychance { get; private set; } = new List<int[]>[Lines, Bands];

    /// <summary>By line, age category and band.</summary>
    public PlayerNationalityProfile[,,] origprofile { get; set; } = NewProfile();

    public PlayerNationalityProfile[,,] currprofile { get; private set; } = NewProfile();

    /// <summary>Youth players by band and age category when the career began.</summary>
    public int[,] origsummary { get; set; } = new int[Bands, YouthAgeCategories];

    public int[,] currsummary { get; private set; } = new int[Bands, YouthAgeCategories];

    public bool isInitialised { get; set; }

    public DateTime lastupdate { get; set; }

    /// <summary>Associations by number of players, the most first.</summary>
    public List<int> orderedAssociationIds { get; set; } = [];

    public int lastassocrespawn { get; set; } = -1;

    /// <summary>Players with a lower id are those with whom the career began.</summary>
    public int firstRespawnPlayerId { get; set; }

    public static int GetRespawnProfileAgeCategory(int age) =>
        age switch
        {
            < 19 => 0,
            < 22 => 1,
            _ => -1,
        };

    public void Init()
    {
        firstRespawnPlayerId = Game.GetInstance().g_PlayerData_NextPlayerID;
        orderedAssociationIds = GetAssociationsPlayerCount().OrderByDescending(row => row.Players).Select(row => row.Association).ToList();
        FillRespawnProfile(true);
        RespawnProfileOrderNationalitiesByQuantity();
        ReInit();
    }

    /// <summary>Builds the data that a save does not contain.</summary>
    public void ReInit()
    {
        RespawnProfileSetNationalityChance();
        isInitialised = true;
    }

    public static List<(int Association, int Players)> GetAssociationsPlayerCount()
    {
        var countries = Game.GetInstance().g_CountryData.Where(country => country.Value.Popular).Select(country => country.Key);
        return countries.Append(Club.NoClubAssociationID).Select(id => (id, Association.GetPlayerList(id).Count)).ToList();
    }

    /// <summary>Counts today's players. On the first day the numbers are also stored as the ones to keep.</summary>
    public void FillRespawnProfile(bool setOriginalRatings)
    {
        if (!isInitialised && !setOriginalRatings)
            ReInit();
        ResetRespawnProfile();
        lastupdate = Game.GetInstance().CurrentDate;
        foreach (var player in Game.GetInstance().ActivePlayers.All)
        {
            int age = player.Age;
            if (setOriginalRatings)
                Count(origprofile, origsummary, player, age);
            Count(currprofile, currsummary, player, age);
        }
    }

    public void ResetRespawnProfile()
    {
        foreach (var cell in currprofile)
            cell.Clear();
        Array.Clear(currsummary);
    }

    public void RespawnProfileOrderNationalitiesByQuantity()
    {
        foreach (var cell in origprofile)
            cell.nationalityList.AddRange(cell.nationalityCount.OrderByDescending(row => row.Value).Select(row => row.Key));
    }

    public void RespawnProfileSetNationalityChance()
    {
        for (int line = 0; line < Lines; line++)
        {
            for (int band = 0; band < Bands; band++)
            {
                var cell = origprofile[line, AllAges, band];
                nationalitychance[line, band] = cell.nationalityList.ConvertAll(nationality =>
                    new[] { nationality, cell.CountOf(nationality) }
                );
            }
        }
    }

    /// <summary>The nationality of the player who replaces a retired one: the same, unless he was one of the best.</summary>
    public int PickNationalityForRespawn(PlayerData retiredPlayer)
    {
        if (retiredPlayer.SupposedPotential < 90)
            return retiredPlayer.CountryDataID;
        int line = (int)retiredPlayer.BasicPosition;
        int band = (int)RatingBand.Calculate(retiredPlayer.SupposedPotential);
        var (origin, now) = (origprofile[line, AllAges, band], currprofile[line, AllAges, band]);
        if (origin.nationalityList.Count == 0)
            return retiredPlayer.CountryDataID;
        int nationality = CountryLowOnPlayers(origin, now);
        if (nationality == -1)
            nationality = GetRandomCountry(origin, now, new RNG(unchecked(retiredPlayer.PlayerSeed * 1234) % Constants.MAX_SEED));
        now.DecrementNationalityCount(retiredPlayer.CountryDataID);
        now.IncrementNationalityCount(nationality);
        return nationality;
    }

    /// <summary>The first nationality that has lost more than a tenth of its stars; -1 when none has.</summary>
    public static int CountryLowOnPlayers(PlayerNationalityProfile origProfile, PlayerNationalityProfile currentProfile)
    {
        foreach (int nationality in origProfile.nationalityList)
            if (Share(origProfile, currentProfile, nationality) < 0.9)
                return nationality;
        return -1;
    }

    /// <summary>
    /// Starts at a random nationality and returns the first that has not gained more than a tenth; if all have, the last.
    /// </summary>
    public static int GetRandomCountry(PlayerNationalityProfile origProfile, PlayerNationalityProfile currentProfile, RNG random)
    {
        var list = origProfile.nationalityList;
        int start = random.GetRand() % list.Count;
        for (int i = 0; i < list.Count; i++)
        {
            int nationality = list[(start + i) % list.Count];
            if (Share(origProfile, currentProfile, nationality) < 1.1)
                return nationality;
        }
        return list[(start + list.Count - 1) % list.Count];
    }

    private static double Share(PlayerNationalityProfile origin, PlayerNationalityProfile now, int nationality) =>
        now.CountOf(nationality) / (double)origin.CountOf(nationality);

    private static void Count(PlayerNationalityProfile[,,] profile, int[,] summary, PlayerData player, int age)
    {
        int line = (int)player.BasicPosition;
        int band = (int)RatingBand.Calculate(player.SupposedPotential);
        int category = GetRespawnProfileAgeCategory(age);
        Add(profile[line, AllAges, band]);
        if (category < 0)
            return;
        Add(profile[line, category, band]);
        summary[band, category]++;

        void Add(PlayerNationalityProfile cell) => cell.nationalityCount[player.CountryDataID] = cell.CountOf(player.CountryDataID) + 1;
    }

    private static PlayerNationalityProfile[,,] NewProfile()
    {
        var profile = new PlayerNationalityProfile[Lines, AgeCategories, Bands];
        for (int i = 0; i < profile.Length; i++)
            profile[i / (AgeCategories * Bands), i / Bands % AgeCategories, i % Bands] = new PlayerNationalityProfile();
        return profile;
    }
}
