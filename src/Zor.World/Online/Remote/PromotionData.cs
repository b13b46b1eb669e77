namespace Zor.World;

/// <summary>A window that advertises parts of the game.</summary>
public sealed class PromotionData : RemoteModalData
{
    /// <summary>Whether it can be played now; else it is only announced.</summary>
    public bool GameAvailable { get; set; }

    /// <summary>What is advertised, one after the other.</summary>
    public List<string> Promotions { get; set; } = [];

    /// <summary>What is advertised today.</summary>
    public string Current => Promotions[CustomerDataController.ServerTime.DayOfYear % Promotions.Count];

    public string StateText => Translation.GetText(GameAvailable ? "play-now" : "coming-soon");
}
