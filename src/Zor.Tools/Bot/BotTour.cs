namespace Zor.Tools;

/// <summary>Opens every page that the bars lead to, as somebody who is only curious.</summary>
public sealed class BotTour(Driver driver, BotReport report, BotAlbum album, BotDialogs dialogs)
{
    public void Walk()
    {
        _ = (driver, report, album, dialogs);
    }
}
