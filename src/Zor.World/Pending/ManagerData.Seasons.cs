namespace Zor.World;

public partial class ManagerData
{
    /// <summary>Managers do not yet learn from their seasons.</summary>
    public void ProcessSeason(int expectedPos, int finishedPos)
    {
    }
}
