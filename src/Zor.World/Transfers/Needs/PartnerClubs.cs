namespace Zor.World;

/// <summary>The clubs from which a league's clubs buy.</summary>
public sealed class PartnerClubs
{
    public List<short> ClubIdList { get; private set; } = [];

    public void BuildList(LeagueData leagueData) => ClubIdList = leagueData.LeagueToLeagueTransfer.ClubIdsFrom;

    /// <summary>Shuffles the clubs. The user's club comes first if it is among them.</summary>
    public void InsertManagedClubId()
    {
        ClubIdList.Shuffle();
        if (Game.CurrentUserClub is { ClubID: var user } && ClubIdList.Remove(user))
            ClubIdList.Insert(0, user);
    }

    public void RemoveClub(int clubId) => ClubIdList.Remove((short)clubId);
}
