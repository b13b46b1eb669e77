namespace Zor.World;

/// <summary>The tournaments of national teams.</summary>
[Pending("National teams: no country is taking part in a tournament.")]
public static class NationalTournaments
{
    public static bool IsTakingPart(short countryId) => false;
}
