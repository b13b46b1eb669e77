namespace ME;

/// <summary>A player as the match receives him; the engine keeps a second record of each with the attributes it works with.</summary>
public sealed class SePlayerInfo
{
    private const string PLACEHOLDER_SHORT_NAME = "A. Player";

    public string foreName = "Another";
    public string surName = "Player";
    public string ShortName = PLACEHOLDER_SHORT_NAME;
    public string kitName = "PLAYER";

    /// <summary>Every position that he can play, as a set of <see cref="Zor.Core.PlayerPosition"/>.</summary>
    public int pos;
    public int id;
    public int injType;
    public string foot = "b";
    public int rating = 85;
    public int number;
    public float height = 1.7f;
    public float weight = 90f;
    public int preferredPosition;

    public readonly PlayerAttribute aerialAbility = new(0.6f);
    public readonly PlayerAttribute pace = new(0.6f);
    public readonly PlayerAttribute strength = new(0.7f);
    public readonly PlayerAttribute aggression = new(0.7f);
    public readonly PlayerAttribute composure = new(0.5f);
    public readonly PlayerAttribute concentration = new(0.7f);
    public readonly PlayerAttribute creativity = new(0f);
    public readonly PlayerAttribute leadership = new(0f);
    public readonly PlayerAttribute movement = new(0f);
    public readonly PlayerAttribute positioning = new(0.6f);
    public readonly PlayerAttribute workRate = new(0f);
    public readonly PlayerAttribute commandOfArea = new(0.5f);
    public readonly PlayerAttribute distribution = new(0.2f);
    public readonly PlayerAttribute handling = new(0.8f);
    public readonly PlayerAttribute oneOnOnes = new(0.5f);
    public readonly PlayerAttribute shotStopping = new(0.6f);
    public readonly PlayerAttribute flair = new(0f);
    public readonly PlayerAttribute marking = new(0.7f);
    public readonly PlayerAttribute tackling = new(0.7f);
    public readonly PlayerAttribute finishing = new(0.1f);
    public readonly PlayerAttribute dribbling = new(0.7f);
    public readonly PlayerAttribute longshots = new(0.7f);
    public readonly PlayerAttribute crossing = new(0.7f);
    public readonly PlayerAttribute control = new(0.7f);
    public readonly PlayerAttribute longPassing = new(0.7f);
    public readonly PlayerAttribute passing = new(0.7f);
    public readonly PlayerAttribute corners = new(0f);
    public readonly PlayerAttribute freekicks = new(0f);
    public readonly PlayerAttribute penalties = new(0f);
    public readonly PlayerAttribute stamina = new(0f);
    public readonly PlayerAttribute volleying = new(0f);

    /// <summary>Stored with the player but not used in play, which reads <see cref="workRate"/>.</summary>
    public readonly PlayerAttribute workrate = new(0f);

    /// <summary>A percentage, unlike the others.</summary>
    public readonly PlayerAttribute fitness = new(100f);
    public readonly PlayerAttribute savingPenalties = new(0f);

    public int skinColour;
    public int hairStyle;
    public int hairColour;
    public int facialHair;
    public bool longSleeves;

    private readonly PlayerAttribute[] multiplied;

    public SePlayerInfo() =>
        multiplied = [
            aggression,
            composure,
            concentration,
            pace,
            strength,
            aerialAbility,
            leadership,
            positioning,
            commandOfArea,
            distribution,
            handling,
            oneOnOnes,
            shotStopping,
            savingPenalties,
            flair,
            marking,
            tackling,
            creativity,
            movement,
            finishing,
            dribbling,
            longshots,
            crossing,
            control,
            longPassing,
            passing,
            corners,
            freekicks,
            penalties,
            stamina,
            workRate,
        ];

    /// <summary>Whether another player in the match has the same surname.</summary>
    public bool isNamesake;

    /// <summary>What people call him: the surname, or a longer name if another player has the same one.</summary>
    public string CalledName => isNamesake ? shortName : surName;

    public string shortName
    {
        get
        {
            if (ShortName == PLACEHOLDER_SHORT_NAME)
                ShortName = foreName.Length == 0 ? surName : $"{foreName[0]}. {surName}";
            return ShortName;
        }
        set => ShortName = value;
    }

    /// <summary>Every attribute on the scale of 0 to 20, which leaves out <see cref="fitness"/>.</summary>
    public IEnumerable<PlayerAttribute> Skills => [.. multiplied, volleying, workrate];

    public PlayerAttribute this[AttributeType type] =>
        type switch
        {
            AttributeType.AERIAL_ABILITY => aerialAbility,
            AttributeType.PACE => pace,
            AttributeType.STRENGTH => strength,
            AttributeType.AGGRESSION => aggression,
            AttributeType.COMPOSURE => composure,
            AttributeType.CONCENTRATION => concentration,
            AttributeType.CREATIVITY => creativity,
            AttributeType.LEADERSHIP => leadership,
            AttributeType.MOVEMENT => movement,
            AttributeType.POSITIONING => positioning,
            AttributeType.COMMAND_OF_AREA => commandOfArea,
            AttributeType.DISTRIBUTION => distribution,
            AttributeType.HANDLING => handling,
            AttributeType.ONE_ON_ONES => oneOnOnes,
            AttributeType.SHOT_STOPPING => shotStopping,
            AttributeType.FLAIR => flair,
            AttributeType.MARKING => marking,
            AttributeType.TACKLING => tackling,
            AttributeType.FINISHING => finishing,
            AttributeType.DRIBBLING => dribbling,
            AttributeType.LONG_SHOTS => longshots,
            AttributeType.CROSSING => crossing,
            AttributeType.CONTROL => control,
            AttributeType.LONG_PASSING => longPassing,
            AttributeType.PASSING => passing,
            AttributeType.CORNERS => corners,
            AttributeType.FREE_KICKS => freekicks,
            AttributeType.PENALTIES => penalties,
            AttributeType.STAMINA => stamina,
            AttributeType.VOLLEYING => volleying,
            AttributeType.WORK_RATE => workrate,
            AttributeType.FITNESS => fitness,
            AttributeType.SAVING_PENALTIES => savingPenalties,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };

    public void MultiplyAllAttributes(float multiplier, float max)
    {
        foreach (var attribute in multiplied)
            attribute.MultiplyValue(multiplier, max);
    }

    public void AssertAttributeValues()
    {
        foreach (var attribute in Skills)
            attribute.AssertValue(20f);
        fitness.AssertValue(100f);
    }
}
