namespace Zor.World;

/// <summary>A squad spread over the places of its formation: for each place the first choice and a reserve.</summary>
public sealed class SquadPlan
{
    /// <summary>The players by line-up, first choices before reserves, and by place.</summary>
    private readonly PlayerData?[][] lineups = [new PlayerData?[Team.Starters], new PlayerData?[Team.Starters]];

    private readonly int[] places;

    public SquadPlan(Club club)
    {
        places = FormationHelperFactory.GetFormationHelper(club.TeamFormation).formationPositions;
        foreach (var player in club.squad.playerData.OrderByDescending(player => player.RatingQuick))
            Place(player);
    }

    public IEnumerable<PlayerData> Regulars => First.OfType<PlayerData>();

    private PlayerData?[] First => lineups[0];

    private PlayerData?[] Reserves => lineups[1];

    public bool IsRegular(PlayerData player) => First.Contains(player);

    public bool IsReserve(PlayerData player) => Reserves.Contains(player);

    /// <summary>Whether he is a first choice and his place has no reserve.</summary>
    public bool IsAlone(PlayerData player) => Array.IndexOf(First, player) is >= 0 and var place && Reserves[place] == null;

    /// <summary>The positions that each place needs, with the ratings of its first choice and its reserve; 0 when there is none.</summary>
    public IEnumerable<(int Positions, int Regular, int Reserve)> Ratings =>
        places.Select((positions, place) => (positions, RatingOf(First[place]), RatingOf(Reserves[place])));

    private static int RatingOf(PlayerData? player) => player?.RatingQuick ?? 0;

    /// <summary>
    /// Puts a player into his favourite position, or else another one that he can play. If better players have those places, he becomes a
    /// reserve.
    /// </summary>
    private void Place(PlayerData player)
    {
        foreach (var lineup in lineups)
        foreach (int his in (ReadOnlySpan<int>)[player.FavouredPosition(), player.Position])
            for (int place = 0; place < places.Length; place++)
                if (lineup[place] == null && (places[place] & his) != 0)
                {
                    lineup[place] = player;
                    return;
                }
    }
}
