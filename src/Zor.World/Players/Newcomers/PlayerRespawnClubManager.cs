namespace Zor.World;

/// <summary>Finds clubs for new players whose country has no simulated league.</summary>
public sealed class PlayerRespawnClubManager
{
    public List<short> clubsForUKAndIrelandRespawns { get; set; } = [];

    public List<short> clubsForAfricanRespawns { get; set; } = [];

    /// <summary>Filled when it is first needed; it stays the same for the rest of the career.</summary>
    public Dictionary<Continent, List<short>> clubsForContinents { get; set; } = [];

    /// <summary>A new list of the clubs of his country; if it has none, of those in his part of the world.</summary>
    public List<short> SuitableClubsForRespawn(PlayerData player) =>
        Association.GetClubList(player.CountryDataID) is { Count: > 0 } clubs
            ? clubs
            : [.. SuitableClubsOutsideHomeNation(player.CountryDataID)];

    public List<short> SuitableClubsOutsideHomeNation(int countryId)
    {
        InitialiseIfNeeded();
        if (CountryData.UkAndIreland.Contains(countryId))
            return clubsForUKAndIrelandRespawns;
        var continent = (Continent)CountryData.GetContinent(countryId);
        return continent == Continent.Africa ? clubsForAfricanRespawns : clubsForContinents.GetValueOrDefault(continent) ?? [];
    }

    private void InitialiseIfNeeded()
    {
        if (clubsForContinents.Count > 0)
            return;
        clubsForUKAndIrelandRespawns = ClubList.GetAllPlayableClubsFromUKAndIreland();
        // Most Africans who play abroad do so in Europe.
        clubsForAfricanRespawns =
        [
            .. ClubList.GetAllPlayableClubsForContinent(Continent.Europe),
            .. Association.GetClubList(Association.UnitedStatesID),
        ];
        foreach (var continent in Enum.GetValues<Continent>())
            clubsForContinents[continent] = ClubList.GetAllPlayableClubsForContinent(continent);
    }
}
