namespace Zor.Desktop;

/// <summary>A club that could be met in a friendly.</summary>
public sealed record OpponentView(ClubLook Club, string Country, string League, double Stars)
{
    public static OpponentView Of(Club club) =>
        new(
            Looks.Club(club.ID),
            CountryData.GetCode(club.AssociationID),
            LeagueData.GetName(Zor.World.Club.GetLeagueDataId(club.ID)),
            ClubChoice.StarsOf(club)
        );
}
