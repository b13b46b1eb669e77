namespace Zor.World;

public static partial class ClubList
{
    public static void InitRGYBCodes()
    {
        foreach (var club in AllClubs)
            club.RGYBCode = RGYBCodeHelpers.GetRandomRGYBCode();
    }

    /// <summary>Fills the squads of the played leagues and gives their clubs the means of the first season.</summary>
    public static void PrepareForFirstSeason()
    {
        const double bearableLoss = 0.1;
        float great = Economy.RatingOfGreatClubs;
        foreach (var club in Game.GetInstance().g_LeagueData.Values.SelectMany(league => league.Clubs))
        {
            club.SquadHealthCheck(null, true);
            club.NewSeason();
            // Otherwise a user could take over a club that is sure to be in debt before its first season ends.
            ClubOutlook.FitWages(club, bearableLoss, great);
        }
    }

    /// <summary>
    /// Before the main transfer window of their country, clubs get a new budget and replace goalkeepers who have retired.
    /// </summary>
    public static void BeginSeason(List<int> associations)
    {
        foreach (var club in associations.SelectMany(Association.GetClubList).Select(id => Game.clubData(id)!))
        {
            club.RenewBudget();
            club.squadActivityController.NewWindow(club.TransferTierData.NewSeasonTransferBudget);
            club.EnsureKeepers();
        }
    }

    /// <summary>Puts all squads in order after ratings have changed, and finds out which part each player has in his.</summary>
    public static void RefreshSquads()
    {
        foreach (var club in AllClubs)
            club.squad.Sort();
        PlayerSquad.SquadStatusManager.RefreshAllClubs();
    }

    /// <summary>Saves which places in their squads the clubs want to fill.</summary>
    public static void Persist() => SQLiteService.Current.ClubTransferRequirementsTbl.Persist();

    public static void InitProfileLists(bool createOriginalProfile)
    {
        foreach (var club in AllClubs)
            club.profile.Update(club, createOriginalProfile);
    }
}
