namespace Zor.World;

/// <remarks>Estimates of the user's own players, and the reports with which a career begins.</remarks>
public static partial class Scouting
{
    // csharpier-ignore
    private static readonly PlayerPosition[][] FirstSearches =
    [
        [PlayerPosition.FL, PlayerPosition.FC, PlayerPosition.FR, PlayerPosition.AML, PlayerPosition.AMR],
        [PlayerPosition.DMC, PlayerPosition.ML, PlayerPosition.MC, PlayerPosition.MR, PlayerPosition.AMC],
        [PlayerPosition.DL, PlayerPosition.DC, PlayerPosition.DR, PlayerPosition.DML, PlayerPosition.DMR],
    ];

    /// <summary>The estimated range of his potential. It stays the same until the scouting level rises.</summary>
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

    /// <summary>What the club expects a player of its own to reach. It is never less than his present rating.</summary>
    public static (int Lower, int Higher) ReachOf(PlayerData player)
    {
        var estimate = GetOwnPlayerPotential(player.Id);
        return (Math.Max(estimate.lowerPotential, player.DisplayRating), Math.Max(estimate.higherPotential, player.DisplayRating));
    }

    /// <summary>Creates the three reports with which a career begins, one for each line of the team.</summary>
    public static void CreateStartGameScoutReports()
    {
        if (Game.CurrentUserClub is not { } club)
            return;
        // The lowest value is half of the club's money, but never more than the value of its best player: a small club needs cheaper
        // players.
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
            var search = scout.GetCurrentSearch()!;
            var found = scout.Look(search);
            // Perhaps nobody who is worth that much would come to the club. Then he names the best of the others.
            while (found.Count == 0 && search.value[0] > 0)
            {
                search.value[0] /= 2;
                found = scout.Look(search);
            }
            Scout.Report(search, found);
        }
    }

    /// <summary>Creates the estimate. For players from the academy its own prediction is used, since it has known them longer.</summary>
    private static ScoutSearchPlayer CreateOwnPlayerPotential(int playerId)
    {
        if (Game.GetInstance().g_youthManager.YouthPlayerPredictions.TryGetValue(playerId, out var boy))
            return new ScoutSearchPlayer
            {
                playerid = playerId,
                lowerPotential = boy.LowerPotential,
                higherPotential = boy.UpperPotential,
            };
        // A seed of the player's own makes the estimate the same whenever it is first needed.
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
