namespace Zor.World;

/// <summary>Decides when a career begins how good each player will really become.</summary>
public static partial class PlayerPotentialManager
{
    public const byte PotentialAllocationMaxAge = 32;
    public const byte TopPlayerPotential = 85;

    private const byte PotentialAllocationMinAge = 14;
    private const byte GoalKeeperMaxPotential = 96;
    private const byte DefenderDefensiveMidMaxPotential = 96;
    private const byte AttackingMidForwardMaxPotential = 98;
    private const byte MidfielderMaxPotential = 97;

    private const int Defenders = (int)(PlayerPosition.DL | PlayerPosition.DC | PlayerPosition.DR);
    private const int Attackers = (int)(
        PlayerPosition.AML | PlayerPosition.AMC | PlayerPosition.AMR | PlayerPosition.FL | PlayerPosition.FC | PlayerPosition.FR
    );

    /// <summary>Possible changes of a potential with their weights, by how far it may still move.</summary>
    // csharpier-ignore
    private static readonly short[][][] PotentialAlterationChance =
    [
        [[0, 10]],
        [[-1, 15], [0, 70], [1, 15]],
        [[-2, 10], [-1, 15], [0, 50], [1, 15], [2, 10]],
        [[-3, 6], [-2, 10], [-1, 15], [0, 38], [1, 15], [2, 10], [3, 6]],
        [[-4, 1], [-3, 2], [-2, 3], [-1, 4], [0, 5], [1, 4], [2, 3], [3, 2], [4, 1]],
        [[-5, 1], [-4, 2], [-3, 3], [-2, 4], [-1, 5], [0, 6], [1, 5], [2, 4], [3, 3], [4, 2], [5, 1]],
    ];

    public static void GenerateAllPlayersPotential()
    {
        var topPlayers = new List<int>();
        GenerateAllPlayersPotentialAndSetTopPlayers(topPlayers);
        AdjustTopPlayersPotentialsOnTotalAllocation(topPlayers);
    }

    public static void GenerateAllPlayersPotentialAndSetTopPlayers(List<int> topPlayers)
    {
        var game = Game.GetInstance();
        for (int id = 1; id < game.g_PlayerData_NextPlayerID; id++)
        {
            if (!game.g_PlayerData.TryGetValue(id, out var player))
                continue;
            player.GeneratedPotential = GeneratePlayerPotential(id);
            if (player.GeneratedPotential > TopPlayerPotential)
                topPlayers.Add(id);
        }
    }

    public static byte GeneratePlayerPotential(int playerId)
    {
        var player = Game.GetInstance().g_PlayerData[playerId];
        byte potential = player.SupposedPotential,
            rating = player.StartRating;
        // A player created during a career counts as a newborn, whose potential may still change freely.
        byte age = player.IsRespawn ? (byte)0 : player.AgeAtDate(Game.GetInstance().StartDate);
        int position = player.PreferredPosition != 0 ? player.PreferredPosition : player.Position;
        byte highest = GetMaximumPlayerPotential(age, position, rating);
        if (age <= 27 && player.StartInDecline)
        {
            player.StartInDecline = false;
            potential = Math.Min(potential, highest);
        }
        byte randomness = GetPlayerPotentialRandomness(age);
        byte low = Math.Max(unchecked((byte)(potential - randomness)), GetMinimumPlayerPotential(age, rating));
        byte high = Math.Min(unchecked((byte)(potential + randomness)), Math.Max(potential, highest));
        byte changed = unchecked((byte)(potential + WeightedRand.GetValue(PotentialAlterationChance[randomness])));
        return Math.Min(Math.Max(changed, low), high);
    }

    /// <summary>Lowers the potentials of players for whom the table has no free place. Each age has the whole table to itself.</summary>
    public static void AdjustTopPlayersPotentialsOnTotalAllocation(List<int> topPlayers)
    {
        var players = Game.GetInstance().g_PlayerData;
        var places = new PlayerPotentialAllocationManager();
        int lastAge = -1;
        foreach (var player in topPlayers.Select(id => players[id]).OrderBy(p => p.Age).ThenByDescending(p => p.SupposedPotential))
        {
            if (player.Age != lastAge)
                places.Reset();
            lastAge = player.Age;
            if (player.Age is < PotentialAllocationMinAge or > PotentialAllocationMaxAge)
                continue;
            player.GeneratedPotential = Math.Max(
                player.StartRating,
                places.ReducePotentialIfAllocationIsTooHigh(player.GeneratedPotential)
            );
            IncreasePotentialIfAdjustedTooLow(player);
        }
    }

    public static void IncreasePotentialIfAdjustedTooLow(PlayerData playerData)
    {
        byte age = (byte)playerData.Age;
        byte least = GetMinimumPlayerPotential(age, playerData.StartRating),
            randomness = GetPlayerPotentialRandomness(age);
        if (playerData.GeneratedPotential < least || playerData.SupposedPotential - playerData.GeneratedPotential > randomness)
            playerData.GeneratedPotential = Math.Max(least, unchecked((byte)(playerData.SupposedPotential - randomness)));
    }

    public static byte GetMaximumPlayerPotential(byte startAge, int position, byte startRating)
    {
        byte cap =
            position == (int)PlayerPosition.GK ? GoalKeeperMaxPotential
            : (position & Defenders) != 0 ? DefenderDefensiveMidMaxPotential
            : (position & Attackers) != 0 ? AttackingMidForwardMaxPotential
            : MidfielderMaxPotential;
        return Math.Min(cap, GetMaxPotentialFromAge(startRating, startAge, position == (int)PlayerPosition.GK));
    }

    public static byte GetMaxPotentialFromAge(byte rating, byte age, bool isKeeper) =>
        age < 22
            ? (byte)99
            : unchecked(
                (byte)(
                    rating
                    + age switch
                    {
                        22 => isKeeper ? 18 : 10,
                        23 => isKeeper ? 10 : 6,
                        24 => isKeeper ? 6 : 4,
                        25 or 26 => isKeeper ? 3 : 2,
                        <= 30 => isKeeper ? 2 : 1,
                        31 => 1,
                        32 => isKeeper ? 1 : 0,
                        _ => 0,
                    }
                )
            );

    /// <summary>By how many points a potential may differ from the one that the data gives.</summary>
    public static byte GetPlayerPotentialRandomness(int startAge) =>
        startAge switch
        {
            <= 19 => 5,
            20 => 4,
            21 => 3,
            <= 26 => 2,
            _ => 1,
        };

    public static byte GetMinimumPlayerPotential(byte startAge, byte startRating) =>
        unchecked(
            (byte)(
                startRating
                + startAge switch
                {
                    < 16 => 4,
                    <= 18 => 3,
                    <= 20 => 2,
                    21 => 1,
                    _ => 0,
                }
            )
        );
}
