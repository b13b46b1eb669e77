namespace ME;

/// <summary>The engine's book of dimensions, speeds, times and tuning values; one unchanged copy serves a match.</summary>
public sealed partial class cMatchSetup
{
    public const int NUM_STARTING_PLAYERS = 11;
    public const int NUM_SUB_PLAYERS = 7;
    public const int NUM_SUBS_PERMITTED = 5;
    public const int CONST_TIMING_KO = 1;
    public const int CONST_TIMING_FT = 3;
    public const float HEADER_HEIGHT = 2.5f;
    public const float MIN_FRESHNESS = 0.82f;
    public const float MAX_FRESHNESS = 0.85f;
    public const float FRESHNESS_UPDATE_TICK = 60f;
    public const int lowerRatingLimit = 50;
    public const int upperRatingLimit = 85;

    public readonly cPeriods periods = new();
    public readonly cDimensions dimensions = new();
    public readonly cKick kick = new();
    public readonly cTimings timings = new();
    public readonly cMovements movements = new();
    public readonly cAiDefines aiDefines = new();
    public readonly FormationParameters formation = new();
    public readonly cSpaceballConfig spaceball = new();
    public readonly IReadOnlyList<cCorner> corners = CornerRoutines.CreateAttacking();
    public readonly IReadOnlyList<cCornerPos[]> cornerDefencePos = CornerRoutines.CreateDefending();

    /// <summary>What a goal's type is called in the statistics.</summary>
    public static string goalTypes(int type) =>
        type switch
        {
            1 => "openplay",
            2 => "header",
            3 => "corner",
            _ => "",
        };
}
