/*
 * Notes what matches do to players: tiredness, injuries and bans, with names found through the
 * helpers Name and Names.
 */
namespace Zor.World;

public static partial class MessageManager
{
    public static void PlayersLowFitness(List<int> playerIds) => Note($"{Names(playerIds)} need a rest");

    public static void PlayerInjuredFromLastMatch(int playerId, Injury injury, short opponentClubId) =>
        Note($"{Name(playerId)} was hurt against {Club.GetName(opponentClubId, false, false)} and is out for {injury.length} days");

    /// <summary>
    /// The competition is not part of the text, so bans of equal length against the same opponent
    /// read alike in league and cup.
    /// </summary>
    public static void PlayerBannedFromLastMatch(int playerId, int banLength, int competitionId, int competitionType, short opponentClubId) =>
        Note($"{Name(playerId)} was sent off against {Club.GetName(opponentClubId, false, false)} and misses {banLength} matches");
}
