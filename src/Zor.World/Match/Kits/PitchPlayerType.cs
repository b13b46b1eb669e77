namespace Zor.World;

/// <summary>The groups of people on the pitch who wear the same kit.</summary>
public enum PitchPlayerType
{
    HOME_GOALKEEPER = 0,
    AWAY_GOALKEEPER = 1,
    HOME_GOALKEEPER_1 = 2,
    AWAY_GOALKEEPER_1 = 3,
    HOME_GOALKEEPER_2 = 4,
    AWAY_GOALKEEPER_2 = 5,
    HOME_GOALKEEPER_3 = 6,
    AWAY_GOALKEEPER_3 = 7,
    HOME_PLAYER = 8,
    AWAY_PLAYER = 9,
    REFEREE = 10,
    PHYSIO = 11,
    MEDIC = 12,
    LINESMAN = 13,
}
