namespace Zor.World;

public partial class ManagerData
{
    /// <summary>Nobody spreads rumours before there is a market of managers.</summary>
    public void EndOfSeasonRumourCheck()
    {
    }
}
