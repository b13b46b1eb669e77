namespace Zor.World;

public static partial class Attribs
{
    public const byte Aggression = 0;
    public const byte Composure = 1;
    public const byte Concentration = 2;
    public const byte Determination = 3;
    public const byte Pace = 4;
    public const byte Strength = 5;
    public const byte AerialAbility = 6;
    public const byte Flair = 7;
    public const byte Leadership = 8;
    public const byte Longthrows = 9;
    public const byte Marking = 10;
    public const byte Tackling = 11;
    public const byte Positioning = 12;
    public const byte Creativity = 13;
    public const byte Movement = 14;
    public const byte Finishing = 15;
    public const byte Dribbling = 16;
    public const byte LongShots = 17;
    public const byte Crossing = 18;
    public const byte Control = 19;
    public const byte LongPassing = 20;
    public const byte Passing = 21;
    public const byte Corners = 22;
    public const byte FreeKicks = 23;
    public const byte Penalties = 24;
    public const byte Stamina = 25;
    public const byte Volleying = 26;
    public const byte WorkRate = 27;

    // Goalkeepers have other attributes under the ids 10 to 16.
    public const byte KeeperCommandOfArea = 10;
    public const byte KeeperDistribution = 11;
    public const byte KeeperHandling = 12;
    public const byte KeeperOneOnOnes = 13;
    public const byte KeeperShotStopping = 14;
    public const byte KeeperPositioning = 15;
    public const byte KeeperSavingPenalties = 16;

    public const int ATTR_MAX_PLAYER_RATING = 40;
    public const int CONST_ATTRIBUTE_MAX_VALUE = 29;

    /// <summary>Those that a keeper has, in the order in which they are derived.</summary>
    // csharpier-ignore
    public static readonly byte[] allAttributesKeeper =
    [
        KeeperCommandOfArea, KeeperHandling, KeeperOneOnOnes, KeeperShotStopping, KeeperPositioning, KeeperSavingPenalties,
        Composure, Pace, Strength, AerialAbility, Aggression, Concentration, Leadership, KeeperDistribution,
    ];

    /// <summary>Those that an outfield player has, in the order in which they are derived.</summary>
    // csharpier-ignore
    public static readonly byte[] allAttributesOutfield =
    [
        Marking, Tackling, Positioning, Movement, Finishing, Dribbling, LongShots, Crossing, Composure, Control, LongPassing, Passing,
        Pace, Strength, AerialAbility, Stamina, WorkRate, Aggression, Concentration, Flair, Leadership, Creativity, Penalties, FreeKicks, Corners,
    ];

    private static readonly double[] KeeperWeights = [1, 1, 1, 1, 1, 1, 0.9, 0.7, 0.8, 1, 0.8, 1, 0.5, 1];

    /// <summary>How strong each attribute is for a player type, in the order of <see cref="allAttributesOutfield"/>.</summary>
    // csharpier-ignore
    private static readonly Dictionary<int, double[]> attributesByDescription = new()
    {
        [Constants.DescKeeper] = KeeperWeights,
        [Constants.DescStopper] = [1, 1, 1, 0.5, 0.5, 0.5, 0.6, 0.6, 0.95, 0.95, 0.8, 0.8, 0.7, 0.9, 1, 0.8, 0.8, 1, 1, 0.5, 0.5, 0.5, 0.6, 0.6, 0.6],
        [Constants.DescGeneralDef] = [1, 1, 1, 0.6, 0.5, 0.5, 0.6, 0.6, 0.95, 0.95, 0.8, 0.9, 0.7, 0.8, 1, 0.8, 0.8, 0.9, 1, 0.5, 0.5, 0.6, 0.6, 0.6, 0.6],
        [Constants.DescBallPlayingDef] = [1, 1, 1, 0.8, 0.6, 0.8, 0.8, 0.7, 1, 1, 0.9, 1, 0.7, 0.8, 0.9, 0.8, 0.8, 0.9, 1, 0.6, 0.5, 0.8, 0.7, 0.7, 0.7],
        [Constants.DescFullback] = [1, 1, 1, 0.8, 0.6, 0.7, 0.7, 0.9, 0.95, 0.95, 0.8, 0.9, 0.8, 0.7, 0.6, 0.9, 1, 0.8, 1, 0.5, 0.5, 0.6, 0.7, 0.7, 0.8],
        [Constants.DescWingback] = [0.9, 0.9, 0.9, 0.9, 0.7, 0.9, 0.8, 1, 0.95, 0.95, 0.9, 0.9, 0.9, 0.7, 0.6, 1, 1, 0.8, 0.9, 0.6, 0.6, 0.8, 0.8, 0.8, 0.9],
        [Constants.DescBallWinningMid] = [1, 1, 1, 0.8, 0.7, 0.7, 0.7, 0.7, 0.95, 0.95, 0.8, 0.9, 0.8, 0.8, 0.6, 1, 1, 1, 1, 0.5, 0.5, 0.7, 0.7, 0.8, 0.8],
        [Constants.DescDeepPlaymaker] = [0.7, 0.9, 0.9, 0.9, 0.8, 0.8, 0.9, 0.9, 1, 1, 1, 1, 0.7, 0.7, 0.7, 0.8, 0.8, 0.8, 0.9, 0.8, 0.5, 1, 0.9, 0.9, 0.9],
        [Constants.DescBoxToBoxMid] = [0.8, 0.9, 0.9, 1, 0.9, 0.9, 1, 0.9, 0.95, 0.95, 0.9, 1, 0.8, 0.8, 0.8, 1, 1, 0.9, 0.8, 0.8, 0.5, 0.9, 0.8, 0.9, 0.8],
        [Constants.DescGeneralMid] = [0.8, 0.9, 0.9, 0.9, 0.9, 0.8, 0.9, 0.8, 0.95, 0.95, 0.9, 1, 0.8, 0.7, 0.8, 1, 1, 0.8, 0.8, 0.8, 0.5, 0.8, 0.8, 0.9, 0.8],
        [Constants.DescPlayMaker] = [0.8, 0.8, 1, 1, 0.9, 0.9, 1, 0.9, 1, 1, 1, 1, 0.7, 0.7, 0.7, 0.9, 0.9, 0.7, 0.8, 0.8, 0.5, 1, 0.9, 0.9, 0.9],
        [Constants.DescWideMid] = [0.8, 0.9, 0.8, 0.9, 0.8, 0.9, 0.9, 1, 0.95, 0.95, 0.9, 0.9, 0.8, 0.7, 0.6, 1, 1, 0.8, 0.7, 0.8, 0.5, 0.9, 0.8, 0.9, 0.9],
        [Constants.DescWinger] = [0.6, 0.6, 0.6, 1, 0.9, 1, 0.9, 1, 0.95, 0.95, 0.9, 0.9, 0.9, 0.7, 0.6, 0.9, 0.9, 0.6, 0.6, 1, 0.5, 1, 0.8, 0.9, 1],
        [Constants.DescAdvPlaymaker] = [0.6, 0.6, 0.9, 1, 0.9, 1, 1, 0.9, 1, 1, 1, 1, 0.7, 0.7, 0.7, 0.8, 0.8, 0.6, 0.7, 1, 0.5, 1, 0.9, 1, 0.9],
        [Constants.DescTargetMan] = [0.4, 0.4, 0.4, 0.9, 1, 0.8, 0.9, 0.7, 0.95, 0.95, 0.6, 0.8, 0.7, 0.9, 1, 0.9, 1, 0.9, 0.8, 0.8, 0.5, 0.7, 0.9, 0.8, 0.6],
        [Constants.DescFinisher] = [0.3, 0.3, 0.3, 1, 1, 0.8, 0.9, 0.7, 1, 1, 0.6, 0.8, 0.8, 0.7, 0.9, 0.8, 0.8, 0.8, 0.8, 0.8, 0.5, 0.7, 1, 0.8, 0.6],
        [Constants.DescWideFwd] = [0.3, 0.3, 0.3, 1, 1, 1, 0.9, 0.9, 0.95, 0.95, 0.7, 0.9, 0.9, 0.7, 0.7, 0.9, 0.9, 0.6, 0.6, 1, 0.5, 0.9, 1, 1, 0.9],
        [Constants.DescDeepFwd] = [0.3, 0.3, 0.3, 1, 1, 1, 1, 0.9, 0.95, 0.95, 0.8, 1, 0.7, 0.8, 0.8, 0.8, 0.9, 0.8, 0.8, 1, 0.5, 1, 0.9, 0.9, 0.8],
        [Constants.DescGeneralFwd] = [0.3, 0.3, 0.3, 1, 1, 0.9, 0.9, 0.9, 0.95, 0.95, 0.8, 0.9, 0.8, 0.8, 0.9, 0.8, 1, 0.8, 0.7, 0.8, 0.5, 0.8, 0.9, 0.9, 0.8],
    };

    private static readonly AttributeGroup?[] keeperAttributeTypes = Types(
        technical:
        [
            KeeperCommandOfArea,
            KeeperDistribution,
            KeeperHandling,
            KeeperOneOnOnes,
            KeeperShotStopping,
            KeeperPositioning,
            KeeperSavingPenalties,
        ],
        mental: [Aggression, Composure, Concentration, Leadership],
        physical: [Pace, Strength, AerialAbility]
    );

    private static readonly AttributeGroup?[] outfieldAttributeTypes = Types(
        technical:
        [
            Marking,
            Tackling,
            Positioning,
            Creativity,
            Movement,
            Finishing,
            Dribbling,
            LongShots,
            Crossing,
            Control,
            LongPassing,
            Passing,
            Corners,
            FreeKicks,
            Penalties,
        ],
        mental: [Aggression, Composure, Concentration, Flair, Leadership],
        physical: [Pace, Strength, AerialAbility, Stamina, WorkRate]
    );

    /// <summary>The attributes that each of a keeper's groups takes the mean of.</summary>
    // csharpier-ignore
    private static readonly byte[][] gkGroupAttributes =
    [
        [10, 12, 13, 14, 15, 16, 2, 6],
        [11, 19, 20, 21, 22, 23, 24, 25, 26, 27],
        [12, 14, 15, 2, 16],
        [11],
        [13],
        [6],
    ];

    // csharpier-ignore
    private static readonly byte[][] outfieldGroupAttributes =
    [
        [Marking, Tackling, Positioning, Aggression, Concentration],
        [Movement, Finishing, Dribbling, LongShots, Crossing, Control, LongPassing, Passing, Creativity, Composure, Flair, Pace],
        [Tackling, Positioning, Marking],
        [Finishing, LongShots],
        [Passing, Composure, LongPassing],
        [Dribbling, Flair],
        [Strength],
        [Pace],
    ];

    private static readonly byte[] DefendersDefense = [Marking, Tackling, Positioning, Aggression, Concentration, AerialAbility];

    private static readonly byte[] ForwardsAttack =
    [
        Movement,
        Finishing,
        Dribbling,
        LongShots,
        Control,
        Composure,
        Flair,
        AerialAbility,
        Pace,
        Strength,
    ];

    /// <summary>The group of an attribute; null for one that is never shown.</summary>
    public static AttributeGroup? TypeOf(int attr, bool isKeeper) => (isKeeper ? keeperAttributeTypes : outfieldAttributeTypes)[attr];

    /// <summary>The weights of a player type. A type without its own weights uses those of the most similar one.</summary>
    internal static double[] WeightsOf(int desc) =>
        attributesByDescription.GetValueOrDefault(
            desc switch
            {
                Constants.DescModernKeeper => Constants.DescKeeper,
                Constants.DescSupportStriker => Constants.DescAdvPlaymaker,
                _ => desc,
            }
        ) ?? attributesByDescription[Constants.DescGeneralMid];

    /// <summary>
    /// How much the rating of a player type counts at corners. With it a taker can be chosen among many players without deriving their
    /// attributes.
    /// </summary>
    internal static double WeightOfCorners(int desc) => WeightsOf(desc)[Array.IndexOf(allAttributesOutfield, Corners)];

    private static AttributeGroup?[] Types(byte[] technical, byte[] mental, byte[] physical)
    {
        var types = new AttributeGroup?[CONST_ATTRIBUTE_MAX_VALUE + 1];
        foreach (byte id in technical)
            types[id] = AttributeGroup.Technical;
        foreach (byte id in mental)
            types[id] = AttributeGroup.Mental;
        foreach (byte id in physical)
            types[id] = AttributeGroup.Physical;
        return types;
    }
}
