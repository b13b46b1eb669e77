/*
 * Opens the sample career and builds one ClubChoice, which the picker screen and the "countries"
 * scene share. Wide has to succeed before the scene runs, because only it sets the choice; if the
 * world data fails, it returns the refusal instead.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The choice of a club, over the sample career's clubs.</summary>
public sealed class ClubPickerGalleryPage : IGalleryPage
{
    private ClubChoice? choice;

    public string Name => "Club picker";

    public int Order => 204;

    public bool ShowsCareer => true;

    public IReadOnlyList<GalleryScene> Scenes => [new("countries", () => LeaguePickerModal.Show(choice!, () => { }))];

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
        choice = new ClubChoice();
        choice.SelectContinent(0);
        return new StagePage(compact => new ClubPickerScreen(choice, compact));
    }
}
