using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A gallery page that shows one of the game's own pages in the sample career.</summary>
/// <param name="screenID">The number under which the page is registered.</param>
public abstract class CareerPage(string name, int screenID, int order) : IGalleryPage
{
    public string Name => name;

    public int Order => order;

    public bool ShowsCareer => true;

    public virtual DateTime Day => SampleCareer.Spring;

    public virtual IReadOnlyList<GalleryScene> Scenes => [];

    /// <summary>What the page shows, such as a player's id. The sample career is already open when this is read.</summary>
    protected virtual object? Subject => null;

    /// <summary>Whether the page needs a user who manages a national team. He gets the job with the first such page and keeps it.</summary>
    protected virtual bool LeadsCountry => false;

    public Control Wide()
    {
        try
        {
            SampleCareer.Open(Day);
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
        if (LeadsCountry && !Game.GetInstance().ManagesInternationalTeam)
            InternationalController.Instance.UserTakeInternationalJob(Association.EnglandID);
        Shell.Mode = LeadsCountry ? GameMode.International : GameMode.Club;
        var hub = new UI();
        hub.ChangeScreen(screenID, Subject, forceRedraw: true);
        return hub.Frame;
    }
}
