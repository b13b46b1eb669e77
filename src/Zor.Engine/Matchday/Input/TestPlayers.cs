using static ME.AttributeType;

namespace ME;

/// <summary>Thirty-three players of three strengths, eleven each, on the engine's working scale of 0 to 1.</summary>
public static class TestPlayers
{
    // csharpier-ignore
    private static readonly AttributeType[] keeperAttributes =
    [
        AERIAL_ABILITY, AGGRESSION, COMMAND_OF_AREA, COMPOSURE, CONCENTRATION, DISTRIBUTION, HANDLING, LEADERSHIP,
        ONE_ON_ONES, PACE, POSITIONING, SAVING_PENALTIES, SHOT_STOPPING, STRENGTH,
    ];

    // csharpier-ignore
    private static readonly AttributeType[] outfieldAttributes =
    [
        AERIAL_ABILITY, AGGRESSION, COMPOSURE, CONCENTRATION, CONTROL, CORNERS, CREATIVITY, CROSSING, DRIBBLING, FINISHING, FLAIR,
        FREE_KICKS, LEADERSHIP, LONG_PASSING, LONG_SHOTS, MARKING, MOVEMENT, PACE, PASSING, PENALTIES, POSITIONING, STAMINA, STRENGTH,
        TACKLING, WORK_RATE,
    ];

    private static readonly AttributeType[] goalkeeping =
    [
        COMMAND_OF_AREA,
        CONCENTRATION,
        HANDLING,
        ONE_ON_ONES,
        POSITIONING,
        SAVING_PENALTIES,
        SHOT_STOPPING,
    ];

    private static readonly AttributeType[] fullBack = [CONCENTRATION, CROSSING, MARKING, PACE, POSITIONING, STAMINA, TACKLING, WORK_RATE];
    private static readonly AttributeType[] centreBack =
    [
        AERIAL_ABILITY,
        CONCENTRATION,
        LEADERSHIP,
        MARKING,
        POSITIONING,
        STRENGTH,
        TACKLING,
    ];
    private static readonly AttributeType[] midfielder =
    [
        CONTROL,
        CREATIVITY,
        LONG_PASSING,
        PASSING,
        POSITIONING,
        STAMINA,
        TACKLING,
        WORK_RATE,
    ];
    private static readonly AttributeType[] winger = [CONTROL, CORNERS, CROSSING, DRIBBLING, FLAIR, MOVEMENT, PACE, STAMINA];
    private static readonly AttributeType[] striker = [COMPOSURE, CONTROL, DRIBBLING, FINISHING, MOVEMENT, PACE, PENALTIES, STRENGTH];

    /// <summary>By shirt number, the attributes that matter most in a man's place.</summary>
    private static readonly AttributeType[][] livesBy =
    [
        goalkeeping,
        fullBack,
        centreBack,
        centreBack,
        fullBack,
        midfielder,
        winger,
        midfielder,
        striker,
        striker,
        winger,
    ];

    private static readonly int[] heights = [191, 178, 188, 190, 176, 181, 174, 179, 186, 183, 172];

    /// <summary>First key, lowest rating, spread of ratings and lowest strong attribute of each side.</summary>
    private static readonly (int key, int rating, int ratings, int strong)[] sides = [(1, 89, 11, 16), (101, 82, 6, 12), (201, 60, 16, 7)];

    public static Dictionary<int, SePlayerInfo> CreateAll()
    {
        var players = new Dictionary<int, SePlayerInfo>();
        foreach (var side in sides)
        {
            for (int i = 0; i < livesBy.Length; i++)
                players[side.key + i] = Create(i, side.rating + i * 7 % side.ratings, side.strong, side.key == 1 ? 0 : side.key / 100);
        }

        var keeper = players[1];
        keeper.rating = 89;
        keeper.foot = "r";
        Set(keeper, 18, SHOT_STOPPING);
        Set(keeper, 12, PACE);

        var forward = players[9];
        forward.rating = 99;
        forward.foot = "b";
        Set(
            forward,
            20,
            AERIAL_ABILITY,
            COMPOSURE,
            CONTROL,
            DRIBBLING,
            FINISHING,
            FLAIR,
            FREE_KICKS,
            LONG_SHOTS,
            MOVEMENT,
            PACE,
            PENALTIES
        );
        Set(forward, 7, MARKING, POSITIONING, TACKLING);

        var worst = players[211];
        worst.rating = 60;
        Set(
            worst,
            1,
            COMPOSURE,
            CONTROL,
            CORNERS,
            CROSSING,
            DRIBBLING,
            FINISHING,
            LONG_PASSING,
            LONG_SHOTS,
            MARKING,
            MOVEMENT,
            POSITIONING,
            TACKLING
        );
        return players;
    }

    private static SePlayerInfo Create(int shirt, int rating, int strong, int side)
    {
        float height = (heights[shirt] - side) / 100f;
        var player = new SePlayerInfo
        {
            rating = rating,
            height = height,
            weight = shirt == 0 && side == 0 ? 84f : MathF.Round(height * 100f - 106f),
            foot = (shirt + side) % 4 == 0 ? "l" : "r",
        };
        player.fitness.value = 94f + (shirt * 3 + side) % 7;
        var attributes = shirt == 0 ? keeperAttributes : outfieldAttributes;
        for (int i = 0; i < attributes.Length; i++)
        {
            int level = strong + (shirt * 3 + i * 2 + side) % 5;
            bool needed = Array.IndexOf(livesBy[shirt], attributes[i]) >= 0;
            Set(player, needed ? level : level - 4, attributes[i]);
        }
        return player;
    }

    /// <summary>A level of 1 to 20, brought to the working scale.</summary>
    private static void Set(SePlayerInfo player, int level, params ReadOnlySpan<AttributeType> attributes)
    {
        foreach (var attribute in attributes)
            player[attribute].value = Trig.Pow(level / 20f, 1.5f);
    }
}
