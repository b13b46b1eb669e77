namespace Zor.World;

/// <remarks>
/// The clubs of each European edition. In the first season, the clubs that the shipped data name have their places already.
/// </remarks>
public partial class Competition
{
    private const int GuestPosition = 7;
    private const string Turkey = "TUR";

    /// <summary>
    /// The clubs, by country and league position, that fill places in the qualifiers when a country has no club for them.
    /// </summary>
    // csharpier-ignore
    private static readonly (string Country, int Position)[] qualifiersInReserve =
        [("DEN", 1), (Turkey, 2), ("CZE", 3), ("CRO", 4), ("SUI", 5), ("GRE", 6), ("NOR", 7), ("SWE", 8)];

    /// <summary>
    /// Enters the clubs of the group stage, and both title holders. For a holder that is in already through its league, another club comes
    /// in.
    /// </summary>
    public void PopulateChampionsLeagueGroupStageAutomaticClubs(string seasonID)
    {
        short champion = HolderOf(CompetitionID.UefaChampionsLeague),
            second = HolderOf(CompetitionID.UefaEuropaLeague);
        bool isFirst = Season.IsFirstSeason(seasonID, -1);
        if (!isFirst)
            ClubIDs = PlacesIn(Constants.ChampionsLeagueGroupQualifiers)
                .Select(place => GetClubFromLeaguePosition(place.Country, place.Position))
                .ToList();
        var (hasChampion, hasSecond) = (ClubIDs.Contains(champion), ClubIDs.Contains(second));
        WinnerQualifyStatus =
            hasChampion && hasSecond ? ContinentalWinnersQualifyStatus.Both
            : hasChampion || hasSecond ? ContinentalWinnersQualifyStatus.One
            : ContinentalWinnersQualifyStatus.None;
        if (!isFirst)
        {
            short[] guests = [Guest(BackupCountry), Guest(Turkey)];
            ClubIDs.AddRange(
                WinnerQualifyStatus switch
                {
                    ContinentalWinnersQualifyStatus.None => [champion, second],
                    ContinentalWinnersQualifyStatus.Both => guests,
                    _ =>
                    [
                        hasChampion ? second : champion,
                        Array.Find(guests, guest => !ClubIDs.Contains(guest)) is > 0 and var guest ? guest : GetBackupClub(),
                    ],
                }
            );
            ClubIDs.RemoveAll(club => club <= 0);
        }
        Expect(ClubIDs, 26, "places in the groups");

        short Guest(string country) => GetClubFromLeaguePosition(CountryData.GetCountryIDFromCode(country), GuestPosition);
    }

    public void PopulateChampionsLeagueQualifierClubs(string seasonID)
    {
        if (Season.IsFirstSeason(seasonID, -1))
            return;
        (Qualifiers.InCup, PlayoffAutoQualifyClubIDs) = ([], []);
        foreach (var (country, position) in PlacesIn(Constants.ChampionsLeagueQualifiers))
        {
            short club = GetClubFromLeaguePosition(country, position);
            if (IsClubAlreadyIncluded(club))
                club = GetBackupClub();
            if (club > 0)
                Qualifiers.InCup.Add(club);
            else
                Debug.LogError($"{Name} finds no club for its qualifiers in {CountryData.GetCode(country)}.");
        }
        Expect(Qualifiers.InCup, QualifiersConfig[0].NumTeams, "places in the qualifiers");
    }

    /// <summary>Enters the clubs of the group stage, and the holder of the third European competition.</summary>
    public void PopulateEuropaLeagueGroupStageAutomaticClubs(string seasonID)
    {
        if (!Season.IsFirstSeason(seasonID, -1))
        {
            ClubIDs = [];
            if (!AddClubToGroupStagesIfPassesChecks(GetLastWinnerClubID((int)CompetitionID.UefaConferenceLeague)))
                AddAnotherClub(seasonID, CountryData.GetCountryIDFromCode(Turkey));
            AddGroupClubs(seasonID, Constants.EuropaLeagueGroupStageQualifiers);
        }
        EndGroupPlaces();
    }

    public void PopulateEuropaConferenceLeagueGroupStageAutomaticClubs(string seasonID)
    {
        if (!Season.IsFirstSeason(seasonID, -1))
        {
            ClubIDs = [];
            AddGroupClubs(seasonID, Constants.EuropaConferenceLeagueGroupStageQualifiers);
        }
        EndGroupPlaces();
    }

    public void PopulateEuropaLeagueQualifierClubs(string seasonID, OrderedDictionary<short, string[]> clubsDictionary)
    {
        NumClubs = GroupStageConfig[0].NumTeams;
        NumGroups = NumClubs / 4;
        Qualifiers.NumRounds = (byte)QualifiersConfig.Count;
        if (!Season.IsFirstSeason(seasonID, -1))
        {
            (Qualifiers.InCup, PlayoffAutoQualifyClubIDs) = ([], []);
            foreach (var (country, position) in PlacesIn(clubsDictionary))
                Qualifiers.InCup.Add(
                    GetNextBestLeagueClub(country, position) is var club && CanAddClubToQualiferStage(club)
                        ? club
                        : GetQualifierInReserve(country)
                );
            Expect(Qualifiers.InCup, QualifiersConfig[0].NumTeams, "places in the qualifiers");
            ClubsQualifiedForGroupStage();
        }
        Qualifiers.InCup.Shuffle();
        Qualifiers.Turn = [];
    }

    /// <summary>Tells each club that it has qualified, which raises its budget.</summary>
    public static void QualifiedForContinentalCup(IEnumerable<short> clubIds)
    {
        foreach (short club in clubIds)
            Game.clubData(club)?.QualifiedForContinentalCup(0);
    }

    public void ClubsQualifiedForGroupStage() => QualifiedForContinentalCup(Qualifiers.InCup);

    /// <summary>The places in a table of places, by position and then by country.</summary>
    private static IEnumerable<(int Country, int Position)> PlacesIn<T>(OrderedDictionary<T, string[]> table)
        where T : System.Numerics.IBinaryInteger<T> =>
        table.SelectMany(row => row.Value.Select(code => (CountryData.GetCountryIDFromCode(code), int.CreateChecked(row.Key))));

    /// <summary>Last season's winner of a competition.</summary>
    private static short HolderOf(CompetitionID competition) =>
        Game.GetInstance().g_continental_seasonlog.TryGetValue((int)competition, out var log) && log.ContainsKey(PreviousSeason)
            ? log[PreviousSeason]
            : CompetitionRules.Of((int)competition).UsualHolder;

    private void AddGroupClubs(string seasonID, OrderedDictionary<short, string[]> table)
    {
        foreach (var (country, position) in PlacesIn(table))
            if (
                !AddClubToGroupStagesIfPassesChecks(
                    position < 0 ? GetCupWinnerClub(country, position) : GetClubFromLeaguePosition(country, position)
                )
            )
                AddAnotherClub(seasonID, country);
    }

    private void AddAnotherClub(string seasonID, int country)
    {
        if (GetAnotherSuitableClubToAddToGroupStage(seasonID, PreviousSeason, country) is > 0 and var club)
            ClubIDs.Add(club);
    }

    private void EndGroupPlaces()
    {
        Expect(ClubIDs, 20, "places in the groups");
        QualifiedForContinentalCup(ClubIDs);
    }

    private short GetQualifierInReserve(int country)
    {
        short club = qualifiersInReserve
            .Select(place => GetClubFromLeaguePosition(CountryData.GetCountryIDFromCode(place.Country), place.Position))
            .FirstOrDefault(CanAddClubToQualiferStage);
        if (club == 0)
            club = GetClubFromLeaguePosition(CountryData.GetCountryIDFromCode(BackupCountry), LastBackupPosition);
        DebugZor.Log(
            $"Competition {ID}. Unable to find club for qualifiers from {CountryData.GetCode(country)}, using {Club.GetName(club, false, false)}"
        );
        return club;
    }

    private void Expect(List<short> clubs, int count, string what) =>
        Debug.Assert(clubs.Count == count, $"{Name} has {clubs.Count} clubs for {count} {what}.");
}
