namespace Zor.World;

/// <summary>The best side of a club.</summary>
[Pending("Line-ups: a side is the strongest keeper, the ten strongest others and the next seven, wherever they play.")]
public sealed partial class Team
{
    private const int Starters = 11;
    private const int OutfieldPlayers = FixtureClub.NumPlayers - 1;

    /// <summary>Whoever cannot play just now is picked all the same.</summary>
    public Team(short clubId)
    {
        var squad = Game.clubData(clubId)!.squad.playerData;
        squad.Reverse();
        var outfield = squad.Where(player => !player.IsGoalKeeper).Take(OutfieldPlayers).ToList();
        if (squad.Find(player => player.IsGoalKeeper) is not { } keeper || outfield.Count < OutfieldPlayers)
            return;
        lineup = [keeper.Id, .. outfield.Select(player => player.Id)];
        teamPlayers = [keeper, .. outfield.Take(Starters - 1)];
    }

    /// <summary>0 to 10 the starters, then the substitutes; all 0 when no side can be named.</summary>
    public int[] lineup { get; } = new int[FixtureClub.NumPlayers];

    /// <summary>The starters.</summary>
    public List<PlayerData> teamPlayers { get; } = [];

    public bool IsPicked => lineup[0] != 0;

    /// <summary>Where a starter plays, as a set of <see cref="PlayerPosition"/>.</summary>
    public int PositionOf(int place) => teamPlayers[place].FavouredPosition();
}
