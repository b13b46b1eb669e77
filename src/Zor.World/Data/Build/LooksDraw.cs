namespace Zor.World;

/// <summary>Gives each player a body, a face that fits his nationality, his better foot and his temper.</summary>
public static class LooksDraw
{
    private const int Black = 3,
        DarkBrown = 5;
    private const int Grey = 8,
        BlackHair = 1,
        DarkBrownHair = 5;

    /// <summary>Weights of the hair styles 1 to 12.</summary>
    private static readonly double[] StraightHair = [22, 6, 0, 4, 3, 3, 30, 14, 8, 0, 0, 10];
    private static readonly double[] CurlyHair = [16, 0, 9, 8, 4, 1, 6, 24, 18, 8, 6, 0];

    /// <summary>Weights of the beards 1 to 6.</summary>
    private static readonly double[] Beards = [0, 46, 34, 12, 1, 5, 2];

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("looks");
        foreach (var player in world.Players)
            Draw(world, player, chance);
    }

    public static void Draw(WorldSource world, SourcePlayer player, Chance chance)
    {
        player.Roots = RootsOf(world, player.Country.Code, chance);
        var pool = world.Names[player.Roots];
        player.Skin = 1 + chance.PickWeighted(pool.Skin);
        bool dark = player.Skin is Black or DarkBrown;
        player.HairColour = dark
            ? chance.Happens(0.93)
                ? BlackHair
                : DarkBrownHair
            : 1 + chance.PickWeighted(pool.Hair);
        if (player.Age >= 34 && chance.Happens(0.15))
            player.HairColour = Grey;
        player.HairStyle = 1 + chance.PickWeighted(dark ? CurlyHair : StraightHair);
        player.Beard =
            player.Age < 20
                ? chance.Happens(0.85)
                    ? 1
                    : 2
                : Math.Max(1, chance.PickWeighted(Beards));
        int height = 180 + pool.Height + HeightOf(player.Preferred) + (int)Math.Round(chance.Bell() * 4.6);
        player.Height = Math.Clamp(height, player.IsKeeper ? 181 : 162, 203);
        player.Weight = (int)Math.Round(player.Height * player.Height * (0.00226 + chance.Bell() * 0.00008));
        player.Foot = FootOf(player.Preferred, chance);
        player.Loyalty = Math.Clamp((int)Math.Round(5 + chance.Bell() * 2.2), 0, 10);
    }

    private static string RootsOf(WorldSource world, string code, Chance chance)
    {
        double at = chance.Between(0.0, 100.0);
        foreach (var (descent, share) in world.Names[code].Descents)
        {
            if (at < share)
                return descent;
            at -= share;
        }
        return code;
    }

    private static int HeightOf(PlayerPosition position) =>
        position switch
        {
            PlayerPosition.GK => 10,
            PlayerPosition.DC => 7,
            PlayerPosition.FC => 3,
            PlayerPosition.DMC => 3,
            PlayerPosition.MC => 0,
            _ => -3,
        };

    private static int FootOf(PlayerPosition position, Chance chance)
    {
        const int Left = 9362;
        if (chance.Happens(0.06))
            return 2;
        return chance.Happens(((int)position & Left) != 0 ? 0.68 : 0.16) ? 1 : 0;
    }
}
