/*
 * Tests the ids of the players, then the values of each player, and last two figures over all of
 * them. The ids must run from 1 without a gap, fit into 16 bits and differ from the data ids. The
 * closing figures look at the spread of the data: how many players have been settled at a club for
 * some time, and how often team-mates have ids next to each other.
 */
namespace Zor.World;

/// <summary>Each player has possible values, and the ids are dealt out so that searches from any of them find different players.</summary>
public sealed class PersonRule() : Rule(StaticDataParser.DataFileName)
{
    /// <summary>
    /// The highest value of a signed 16-bit number.
    /// </summary>
    private const int HighestId = 32767;
    private const int RankedFrom = 75;

    private static readonly int[] Types = [1, 10, 11, 12, 13, 14, 20, 21, 22, 23, 24, 25, 27, 28, 40, 41, 42, 43, 44];

    protected override void Test(Game game)
    {
        var players = game.g_PlayerData;
        // With as many ids as players, finding each of 1 to Count also proves that there is no id
        // outside that range.
        for (int id = 1; id <= players.Count; id++)
            Expect(players.ContainsKey(id), $"player {id}", $"is missing: ids have no gap");
        Expect(players.Count <= HighestId, "players", $"number {players.Count}: squads hold their ids in 16 bits");
        foreach (var player in players.Values)
        {
            Expect(
                player.StartRating is >= 60 and <= 99 && player.SupposedPotential >= player.StartRating && player.SupposedPotential <= 99,
                Of(player),
                $"is rated {player.StartRating} with the potential {player.SupposedPotential}"
            );
            Expect(player.PlayerDataID != player.Id, Of(player), $"has the same id and data id, which hides every mix-up of the two");
            // Positions are bits. A player with Position 6 may prefer 2 or 4, but not 1, which he
            // lacks, nor 6, which is two positions at once.
            Expect(
                (player.Position & player.PreferredPosition) == player.PreferredPosition && int.PopCount(player.PreferredPosition) == 1,
                Of(player),
                $"prefers a position that he cannot play"
            );
            // The second == compares two truths: type 1 belongs to those who play in goal and
            // nowhere else, and to no one besides.
            Expect(
                Types.Contains(player.Description) && player.Description == 1 == (player.Position == (int)PlayerPosition.GK),
                Of(player),
                $"has the type {player.Description}"
            );
            Expect(
                player.Height is >= 160 and <= 205 && player.Weight is >= 52 and <= 105 && player.Foot <= 2,
                Of(player),
                $"is {player.Height} cm tall and weighs {player.Weight} kg"
            );
            Expect(
                player.HairColour is >= 1 and <= 8
                    && player.HairStyle is >= 1 and <= 12
                    && player.SkinColour is >= 1 and <= 6
                    && player.FacialHair is >= 1 and <= 6,
                Of(player),
                $"has looks that nobody can draw"
            );
            // Only the years are subtracted, so a player born in December 2000 passes with a move
            // in January 2014.
            Expect(
                player.LastTransferDate < Game.GameStartDate && player.LastTransferDate.Year - player.DateOfBirth.Year >= 14,
                Of(player),
                $"moved last on {player.LastTransferDate:yyyy-MM-dd}"
            );
            // 28 commas separate 29 ranks. Players rated below 75 need none.
            Expect(
                player.StartRating < RankedFrom || player.AttributesRankVotes > 0 && player.AttributesRank.Count(c => c == ',') == 28,
                Of(player),
                $"has no ranks for his attributes"
            );
        }
        // Players without a club are not counted as settled but stay in the total: of 10000
        // players, 7400 to 8600 must be settled.
        int settled = players.Values.Count(p =>
            p.ClubId != 0 && (Game.GameStartDate - p.LastTransferDate).TotalDays is >= 365 and <= 8 * 366
        );
        Expect(
            settled >= players.Count * 0.74 && settled <= players.Count * 0.86,
            "players",
            $"who last moved one to eight years ago are {settled / (double)players.Count:P0} and not four in five"
        );
        // Counts ids whose predecessor has the same parent club; players without one do not count.
        // The limit is a whole-number division, so 1550 players allow at most 14.
        int neighbours = 0;
        for (int id = 2; id <= players.Count; id++)
            if (
                players.TryGetValue(id, out var one)
                && players.TryGetValue(id - 1, out var other)
                && one.ParentClubId != 0
                && one.ParentClubId == other.ParentClubId
            )
                neighbours++;
        Expect(neighbours < players.Count / 100, "players", $"stand club by club: {neighbours} have a team-mate under the id before");
    }
}
