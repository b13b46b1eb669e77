namespace Zor.World;

/// <remarks>What the window shows while the days pass.</remarks>
public partial class Game
{
    private const int LoadingTips = 15;

    public static void HideLoadingScreenInfo() => Shell.Current.ShowLoadingText(Translation.GetText("default-spinner-text") + "...");

    /// <summary>
    /// Shows a random tip. The random numbers of the career stay as they were, so that the number of presses changes nothing in it.
    /// </summary>
    public void DrawToolTip()
    {
        int seed = Random.GetSeed();
        int tip = Random.GetRand(0, LoadingTips - 1);
        Random.SetSeed(seed);
        Shell.Current.ShowLoadingText(toolTipText(tip + 1));
    }

    [TextFamily("tooltip-loading-", "1..15")]
    public static string toolTipText(int toolTips) =>
        toolTips is < 1 or > LoadingTips
            ? ""
            : Translation.GetText($"tooltip-loading-{toolTips}").Replace("Zor21", "Zor24", StringComparison.Ordinal);
}
