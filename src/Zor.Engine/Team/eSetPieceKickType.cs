namespace ME;

/// <summary>How far a goal kick or a keeper's kick goes.</summary>
public enum eSetPieceKickType
{
    SHORT,
    MID,
    LONG,
}
