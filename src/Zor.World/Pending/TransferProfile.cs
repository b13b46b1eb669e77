/*
 * Keeps two head counts of a squad. The active one follows each arrival and departure; the
 * original one changes only when setOriginalRatings is passed. Update counts the squad afresh and
 * so replaces whatever AddPlayer and RemovePlayer have added up.
 */
namespace Zor.World;

/// <summary>The shape of a club's squad, now and when the career began.</summary>
[Pending("The transfer market: only the number of players is counted.")]
public sealed class TransferProfile
{
    public TransferProfileData OriginalProfile { get; } = new();

    public TransferProfileData ActiveProfile { get; } = new();

    /// <summary>Players who were under 21 when the career began.</summary>
    public int OriginalYouths { get; set; }

    public void AddPlayer(PlayerData playerData, bool setOriginalRatings, bool refresh, short clubId)
    {
        ActiveProfile.NumPlayers++;
        if (setOriginalRatings)
            OriginalProfile.NumPlayers++;
    }

    /// <summary>
    /// Nobody is looked up, so a second call for the same player lowers the count again.
    /// </summary>
    public void RemovePlayer(PlayerData playerData, bool refreshClub, short clubId) => ActiveProfile.NumPlayers--;

    public void RefreshClubTopPlayers(Club clubData)
    {
    }

    public void Update(Club clubData, bool setOriginalRatings)
    {
        ActiveProfile.NumPlayers = (short)clubData.squad.AllPlayersData.Count;
        if (setOriginalRatings)
            OriginalProfile.NumPlayers = ActiveProfile.NumPlayers;
    }
}
