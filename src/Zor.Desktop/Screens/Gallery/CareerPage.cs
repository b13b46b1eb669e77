using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page of a career in the gallery, with its bars and the sample career behind it.</summary>
/// <param name="screenID">The number that it has in the registry.</param>
public abstract class CareerPage(string name, int screenID, int order) : IGalleryPage
{
    public string Name => name;

    public int Order => order;

    public bool ShowsCareer => true;

    public virtual IReadOnlyList<GalleryScene> Scenes => [];

    /// <summary>What the page is opened for; the sample career is open by then.</summary>
    protected virtual object? Subject => null;

    public Control Wide()
    {
        try
        {
            SampleCareer.Open();
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
        var hub = new UI();
        hub.ChangeScreen(screenID, Subject, forceRedraw: true);
        return hub.Frame;
    }
}
