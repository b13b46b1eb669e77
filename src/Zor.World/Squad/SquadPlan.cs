namespace Zor.World;

/// <summary>A squad spread over the places of its formation, as somebody sees it who has to fill them: who plays, and who stands in.</summary>
public sealed class SquadPlan
{
    /// <summary>By line-up and place.</summary>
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

    /// <summary>Whether nobody could play instead of him.</summary>
    public bool IsAlone(PlayerData player) => Array.IndexOf(First, player) is >= 0 and var place && Reserves[place] == null;

    /// <summary>What each place asks for, with the ratings of who plays there and of who stands in; 0 for nobody.</summary>
    public IEnumerable<(int Positions, int Regular, int Reserve)> Ratings =>
        places.Select((positions, place) => (positions, RatingOf(First[place]), RatingOf(Reserves[place])));

    private static int RatingOf(PlayerData? player) => player?.RatingQuick ?? 0;

    /// <summary>Where he likes to play, else where he can, and among the reserves when better men are there.</summary>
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
