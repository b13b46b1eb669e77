namespace Zor.World;

public partial class Club
{
    public int LeagueNumTeams => ChosenLeague.GetNumTeams(LeagueID);
    public bool IsTransferWindowOpen => Association.IsTransferWindowOpen;
    public bool IsLastDayOfTransferWindow => Association.IsLastDayOfTransferWindow;

    /// <summary>Whether its league is played in this career.</summary>
    public bool IsClubPlayable => Helpers.LeagueExistsInGameData(LeagueID);

    /// <summary>Whether the club has matches in this career: in a league, or against clubs of other countries.</summary>
    public bool IsClubActive =>
        Game.GetInstance().g_LeagueData.ContainsKey(LeagueID)
        || Continents.UnplayableTopDivisionsClubListContains(ID)
        || Competition.IsClubLikelyInvolvedInClubWorldCup(ID);
}
