namespace ME;

/// <summary>The instructions that can be addressed by number.</summary>
public enum TacticsInstType
{
    WIDTH,
    MENTALITY,
    TEMPO,
    CREATIVITY,
    PASSING,
    ATT_STYLE,
    FORWARDS,
    WINGERS,
    MIDFIELDERS,
    PRESSING,
    TACKLING,
    BACKLINE,
    CAPTAIN,
    PEN_TAKER,
    L_FREEKICK,
    R_FREEKICK,
    L_CORNER,
    R_CORNER,
}
