namespace Zor.World;

/// <remarks>What every save carries beside the records of the world.</remarks>
public partial class App
{
    public bool ClubMessagesEnabled { get; set; } = true;

    /// <summary>While it is set, the user's team may win a continental final without anybody being told.</summary>
    public bool g_loadingSaveGame { get; set; }

    public int ManagerPoints { get; set; }

    public int ManagerLevel { get; set; } = 1;

    /// <summary>With what the user builds.</summary>
    public int ClubPoints { get; set; } = 10;

    /// <summary>The moment of the last save, which its history carries too.</summary>
    public string LastSaveServerTimeTicks { get; set; } = "";

    public DateTime WageExceedingIncomeDetectionDate { get; set; }
}
