namespace Zor.World;

/// <summary>The figures of the user's season, for the screen at its end.</summary>
[Pending("The end-of-season screen: only the season is known.")]
public sealed class EndOfSeasonData(ManagedClubProfile clubProfile, string seasonID)
{
    public ManagedClubProfile ClubProfile { get; } = clubProfile;

    public string SeasonID { get; } = seasonID;
}
