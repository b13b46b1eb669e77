namespace Zor.World;

/// <summary>What a manager is good at.</summary>
public enum ManagerType
{
    SuitManager = 0,
    TacticalManager = 1,
    TrainingManager = 2,
    Unselected = 3,
    Basic = 4,
}
