using static Zor.Core.PlayerPosition;

namespace Zor.World;

/// <summary>Deals out player ids, shirt numbers and the dates of the last moves.</summary>
public static class PlayerIdDraw
{
    /// <summary>The usual shirt numbers of each position, and those to take when they are gone.</summary>
    // csharpier-ignore
    private static readonly Dictionary<PlayerPosition, int[]> Numbers = new()
    {
        [GK] = [1, 13, 12, 31, 40],
        [DR] = [2, 12, 22],
        [DMR] = [2, 7, 22],
        [DL] = [3, 23, 33],
        [DML] = [3, 11, 23],
        [DC] = [4, 5, 15, 6, 16],
        [DMC] = [6, 4, 16, 14],
        [MC] = [8, 6, 14, 18, 20],
        [MR] = [7, 17, 27],
        [AMR] = [7, 17, 27],
        [ML] = [11, 21, 19],
        [AML] = [11, 21, 19],
        [AMC] = [10, 20, 8],
        [FC] = [9, 10, 19, 29, 18],
        [FL] = [11, 21, 29],
        [FR] = [7, 17, 27],
    };

    public static void Run(WorldSource world)
    {
        DealIds(world, world.Chance("player ids"));
        var chance = world.Chance("moves");
        foreach (var player in world.Players)
            player.LastTransfer = LastMoveOf(player, chance);
        DealNumbers(world);
    }

    /// <summary>
    /// A career looks for names and for successors from a random id onwards, and takes the first player who fits. If the ids were dealt
    /// club by club, it would find the same player again and again, and many newcomers would bear his name. So the players of each nation
    /// are spread evenly over the ids.
    /// </summary>
    private static void DealIds(WorldSource world, Chance chance)
    {
        var dataIds = Enumerable.Range(40001, world.Players.Count).ToList();
        chance.Shuffle(world.Players);
        var places = world
            .Players.GroupBy(player => player.Country)
            .SelectMany(nation => nation.Select((player, i) => (Player: player, Place: (i + chance.Fraction()) / nation.Count())))
            .OrderBy(entry => entry.Place)
            .ToList();
        world.Players.Clear();
        world.Players.AddRange(places.Select(entry => entry.Player));
        chance.Shuffle(dataIds);
        for (int i = 0; i < world.Players.Count; i++)
            (world.Players[i].Id, world.Players[i].DataId) = (i + 1, dataIds[i]);
    }

    /// <summary>
    /// The day of the player's last move. Nobody may move twice within a year, so most players have been at their clubs for longer.
    /// </summary>
    private static DateTime LastMoveOf(SourcePlayer player, Chance chance)
    {
        if (player.Club == null || player.LoanClub != null)
            return WorldSource.StartDate.AddDays(-chance.Between(1, 30));
        bool recent = chance.Happens(0.17);
        int longest = Math.Clamp((player.Age - 14) * 365, 400, 8 * 365 - 5);
        return WorldSource.StartDate.AddDays(-(recent ? chance.Between(5, 330) : chance.Between(370, longest)));
    }

    private static void DealNumbers(WorldSource world)
    {
        var taken = world.Clubs.ToDictionary(c => c, _ => new HashSet<int>());
        // A man on loan keeps his number at both clubs, so he chooses before the others.
        foreach (var player in world.Players.Where(p => p.LoanClub != null))
        {
            int number = 34;
            while (taken[player.Club!].Contains(number) || taken[player.LoanClub!].Contains(number))
                number++;
            taken[player.Club!].Add(number);
            taken[player.LoanClub!].Add(number);
            player.ShirtNumber = number;
        }
        foreach (var club in world.Clubs)
        foreach (var player in club.Players.Where(p => p.ShirtNumber == 0).OrderBy(p => p.Role).ThenByDescending(p => p.Rating))
        {
            int number = Numbers[player.Preferred]
                .FirstOrDefault(n => !taken[club].Contains(n) && (player.Role != SquadRole.Youngster || n > 11));
            for (int next = 12; number == 0; next++)
                if (next != 13 && !taken[club].Contains(next))
                    number = next;
            taken[club].Add(number);
            player.ShirtNumber = number;
        }
    }
}
