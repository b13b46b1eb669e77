/*
 * Shows the club designer on a design named "Fenwold Rovers", with a scene for most steps and two
 * for the shop dialogs. Wide creates the design and the page that the scenes use, so it must run
 * first.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A club of the user's own at each step of its design.</summary>
public sealed class CreateClubGalleryPage : IGalleryPage
{
    private StagePage? page;
    private ClubDesign design = null!;

    public string Name => "Create a club";

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            .. Enum.GetValues<CreateClubStep>()
                .Where(step => step is not (CreateClubStep.Name or CreateClubStep.League))
                .Select(step => new GalleryScene($"{step}", () => Open(step))),
            new("ready-made", () => WorldCupShopModal.Open(design, () => { })),
            new("bought", () => CaCWorldCupPurchaseModal.Open(CaCWorldCupBundleData.GetCacWorldCupBundles().WorldCupBundles[0], () => { })),
        ];

    public Control Wide()
    {
        design = new ClubDesign(CreatedClubData.Begin("Fenwold Rovers"), isNew: false);
        return page = new StagePage(compact => new CreateClubScreen(design, compact, () => { }, _ => { }));
    }

    /// <summary>
    /// The step's number serves as the tab index, so the enum must keep the order of the tabs,
    /// including the steps that have no scene.
    /// </summary>
    private void Open(CreateClubStep step) =>
        page!.GetVisualDescendants().OfType<Tabs>().First(tabs => Node.GetId(tabs) == "Steps").SelectedIndex = (int)step;
}
