namespace Zor.World;

/// <remarks>What every save carries beside the records of the world.</remarks>
public partial class App
{
    public bool ClubMessagesEnabled { get; set; } = true;

    /// <summary>Saves hold this flag, but nothing reads it.</summary>
    public bool g_loadingSaveGame { get; set; }

    public int ManagerPoints { get; set; }

    public int ManagerLevel { get; set; } = 1;

    /// <summary>Saves hold these points, but nothing spends them.</summary>
    public int ClubPoints { get; set; } = 10;

    /// <summary>
    /// The time of the last save. The stored history of the career carries the same time, so that the two can be matched.
    /// </summary>
    public string LastSaveServerTimeTicks { get; set; } = "";

    /// <summary>The times of the saves before that one. A history that ends with one of them is an earlier state of this career's.</summary>
    public List<string> EarlierSaves { get; set; } = [];

    public DateTime WageExceedingIncomeDetectionDate { get; set; }
}
