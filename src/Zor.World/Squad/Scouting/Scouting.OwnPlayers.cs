namespace Zor.World;

/// <remarks>What the user's own players can become, and whom the scouts know on the first day.</remarks>
public static partial class Scouting
{
    // csharpier-ignore
    private static readonly PlayerPosition[][] FirstSearches =
    [
        [PlayerPosition.FL, PlayerPosition.FC, PlayerPosition.FR, PlayerPosition.AML, PlayerPosition.AMR],
        [PlayerPosition.DMC, PlayerPosition.ML, PlayerPosition.MC, PlayerPosition.MR, PlayerPosition.AMC],
        [PlayerPosition.DL, PlayerPosition.DC, PlayerPosition.DR, PlayerPosition.DML, PlayerPosition.DMR],
    ];

    /// <summary>Between which ratings his peak is expected. The estimate stands until the scouts have become better.</summary>
    public static ScoutSearchPlayer GetOwnPlayerPotential(int playerId)
    {
        int strength = Facilities.GetUpgradeLevel(FacilitiesConstants.SCOUTING_OVERALL);
        var known = Store.g_ScoutingSearch.Find(search => search.Kind == ScoutAssignmentTypes.OwnPlayer && search.id[0] == playerId);
        if (known != null && known.id[1] >= strength)
            return known.results[0];
        if (known != null)
            Store.g_ScoutingSearch.Remove(known);
        var made = CreateOwnPlayerPotential(playerId);
        Store.g_ScoutingSearch.Add(
            new ScoutSearch
            {
                type = (int)ScoutAssignmentTypes.OwnPlayer,
                id = [playerId, strength, 0],
                results = [made],
            }
        );
        return made;
    }

    /// <summary>Three reports lie on the desk when a career begins, one for each line.</summary>
    public static void CreateStartGameScoutReports()
    {
        if (Game.CurrentUserClub is not { } club)
            return;
        // Where the best man is worth less than half the till, the men whom the side needs are, too.
        double least = Math.Min(
            club.Balance / 2,
            Game.CurrentUserClubData!.squad.playerData.Select(player => player.Value).DefaultIfEmpty().Max()
        );
        int[] value = [(int)Math.Min(least, int.MaxValue), (int)Math.Min(club.Balance * 2, int.MaxValue)];
        foreach (var positions in FirstSearches)
        {
            if (GetAvailableScout() is not { } scout)
                return;
            scout.CreateCountryScoutReport(
                new ScoutingOptions
                {
                    positions = [.. positions],
                    age = [21, 33],
                    value = [.. value],
                }
            );
            scout.ProcessAssignment();
        }
    }

    /// <summary>The academy has known its boys for longer than the scouts.</summary>
    private static ScoutSearchPlayer CreateOwnPlayerPotential(int playerId)
    {
        if (Game.GetInstance().g_youthManager.YouthPlayerPredictions.TryGetValue(playerId, out var boy))
            return new ScoutSearchPlayer
            {
                playerid = playerId,
                lowerPotential = boy.LowerPotential,
                higherPotential = boy.UpperPotential,
            };
        // The estimate is the same whenever somebody first asks for it.
        var range = default(PlayerRatingEstimateRange);
        Game.Rand.DrawFrom(
            unchecked(Game.GetInstance().Seed + playerId) & int.MaxValue,
            () => range = new ScoutPlayerRatingEstimation().GetPotentialRangePrediction(Game.playerData(playerId))
        );
        return new ScoutSearchPlayer
        {
            playerid = playerId,
            lowerPotential = range.LowerRange,
            higherPotential = range.UpperRange,
        };
    }
}
