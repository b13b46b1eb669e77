namespace Zor.World;

/// <summary>The bands into which players are counted by their potential.</summary>
public enum eRatingBand
{
    _60_69 = 0,
    _70_79 = 1,
    _80_84 = 2,
    _85_89 = 3,
    _90_94 = 4,
    _95_99 = 5,
}
