using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page of a career in the gallery, with its bars and the sample career behind it.</summary>
/// <param name="screenID">The number that it has in the registry.</param>
public abstract class CareerPage(string name, int screenID, int order) : IGalleryPage
{
    public string Name => name;

    public int Order => order;

    public bool ShowsCareer => true;

    public virtual DateTime Day => SampleCareer.Spring;

    public virtual IReadOnlyList<GalleryScene> Scenes => [];

    /// <summary>What the page is opened for; the sample career is open by then.</summary>
    protected virtual object? Subject => null;

    /// <summary>Whether the user looks after a national team there. He comes to it with the first such page and keeps it.</summary>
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
