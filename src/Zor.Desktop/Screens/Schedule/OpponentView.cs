namespace Zor.Desktop;

/// <summary>A club that could be met in a friendly.</summary>
public sealed record OpponentView(ClubLook Club, int CountryId, int LeagueId, double Stars)
{
    public string Country { get; } = CountryData.GetCode(CountryId);

    public string League { get; } = LeagueData.GetName(LeagueId);

    public static OpponentView Of(Club club) =>
        new(Looks.Club(club.ID), club.AssociationID, Zor.World.Club.GetLeagueDataId(club.ID), ClubChoice.StarsOf(club));
}
