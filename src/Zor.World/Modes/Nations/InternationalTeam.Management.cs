namespace Zor.World;

/// <remarks>What a manager looks at.</remarks>
public partial class InternationalTeam
{
    private const int LowFitness = 66,
        BestRating = 99,
        CostSteepness = 5,
        CostUnit = 1000,
        CostStep = 5;

    /// <summary>Null while the post is vacant.</summary>
    public InternationalManager? Manager => InternationalManagerController.ManagerOf(this);

    /// <summary>What the user pays in credits for a team that is too good for his name.</summary>
    public int CreditCost => (int)(Share(Rating) * Share(InternationalController.AverageInternationalRating) * CostUnit).Round(CostStep);

    /// <summary>0 for the user, -1 for nobody.</summary>
    public int GetManagerId() =>
        IsUserManaged ? ManagerController.UserManagerID
        : ManagerID >= 1 ? ManagerID
        : ManagerList.Vacant;

    public void HireManager(InternationalManager manager) => ManagerID = manager.ManagerID;

    public List<PlayerData> GetInjuredPlayers() => Squad.playerData.FindAll(player => player.IsInjured);

    /// <summary>The banned players of the squad, with the matches that each still has to miss.</summary>
    public List<(PlayerData Player, int Matches)> GetSuspendedPlayers() =>
        NextFixure is { CompetitionID: >= 0 } next && Game.GetInstance().g_competitions.TryGetValue(next.CompetitionID, out var competition)
            ? Squad
                .playerData.Where(player => competition.Suspensions.IsPlayerSuspended(player.Id))
                .Select(player => (player, competition.Suspensions.MatchBanCount(player.Id)))
                .ToList()
            : [];

    public List<PlayerData> GetPlayersWithLowFitness() => Squad.playerData.FindAll(player => FitnessOf(player) < LowFitness);

    /// <summary>The user's national team counts fitness separately; for the others it is the fitness at the club.</summary>
    public int FitnessOf(PlayerData player) =>
        IsUserManaged && InternationalController.Instance.ManagedAssociation.PlayerStatus.TryGetValue(player.Id, out var status)
            ? status.Fitness
            : player.Fitness;

    private static double Share(int rating) => Math.Pow(rating / (float)BestRating, CostSteepness);
}
