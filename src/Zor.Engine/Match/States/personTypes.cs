namespace ME;

/// <summary>Who someone on the pitch is.</summary>
public enum personTypes
{
    NONE = 0,
    PLAYER = 1,
    REFEREE = 2,
    LINESMAN = 3,
    PHYSIO = 4,
    MEDIC = 5,
    MANAGER = 6,
}
