namespace Zor.World;

/// <summary>Something of the game that its own adverts are about.</summary>
public sealed class PromotionData : RemoteModalData
{
    /// <summary>False while it is announced only.</summary>
    public bool GameAvailable { get; set; }

    /// <summary>The things, each in its turn.</summary>
    public List<string> Promotions { get; set; } = [];

    /// <summary>Another one each day.</summary>
    public string Current => Promotions[CustomerDataController.ServerTime.DayOfYear % Promotions.Count];

    public string StateText => Translation.GetText(GameAvailable ? "play-now" : "coming-soon");
}
