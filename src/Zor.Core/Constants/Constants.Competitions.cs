namespace Zor.Core;

public static partial class Constants
{
    public const byte CONST_COMPETITION_TYPE_INTERNATIONAL_FRIENDLY = 0;
    public const byte CONST_COMPETITION_TYPE_INTERNATIONAL = 1;
    public const byte CONST_COMPETITION_TYPE_LEAGUE = 2;
    public const byte CONST_COMPETITION_TYPE_CUP = 3;
    public const byte CONST_COMPETITION_TYPE_CONTINENTAL = 4;
    public const byte CONST_COMPETITION_TYPE_FRIENDLY = 5;
    public const byte CONST_COMPETITION_TYPE_WORLD_CUP = 6;
    public const byte CONST_COMPETITION_TYPE_PROMOTION_PLAYOFF = 7;
    public const byte CONST_COMPETITION_TYPE_RELEGATION_PLAYOFF = 8;
    public const byte CONST_COMPETITION_TYPE_PRESEASON_COMP = 9;

    public const byte CONST_CUP_TYPE_KNOCKOUT_CUP = 0;
    public const byte CONST_CUP_TYPE_WINNERS_CUP = 1;

    public const byte CONST_FRIENDLY_ASSOCIATION_CODE = 1;
    public const byte CONST_NO_ASSOCIATION_CODE = 2;
    public const byte CONST_RESPAWNED_ASSOCIATION_CODE = 3;

    public const byte CONST_GOALTYPE_OPENPLAY = 0;
    public const byte CONST_GOALTYPE_PENALTY = 1;
    public const byte CONST_GOALTYPE_SETPIECE = 2;
    public const byte CONST_GOALTYPE_CORNER = 3;
    public const byte CONST_GOALTYPE_OWNGOAL = 4;

    public const byte CONST_ASSISTTYPE_OPENPLAY = 0;
    public const byte CONST_ASSISTTYPE_SETPIECE = 1;
    public const byte CONST_ASSISTTYPE_CORNER = 2;

    public const byte CHANCE_GOAL = 0;
    public const byte CHANCE_SAVED = 1;
    public const byte CHANCE_MISSED = 2;

    public const byte CONST_FACILITIES_STADIUM_CAPACITY = 0;
    public const byte CONST_FACILITIES_YOUTH_ACADEMY = 1;
    public const byte CONST_FACILITIES_TRAINING_GROUND = 2;
    public const byte CONST_FACILITIES_SCOUTING_NETWORK = 4;

    public const byte CONST_SCOUT_FACILITY = 0;
    public const byte CONST_COACHING_FACILITY = 1;
}
