/*
 * Lists the name packs as rows and switches between them through the DataPackController singleton.
 * Choose changes the pack and then calls Fill, which discards all rows and builds them anew,
 * because the loaded ID decides which button reads "In use".
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The data packs that can name the world.</summary>
public sealed class PacksView : Border
{
    private readonly StackPanel packs = new() { Spacing = 8 };

    public PacksView()
    {
        Classes.Add("panel");
        Classes.Add("padded");
        HorizontalAlignment = HorizontalAlignment.Left;
        VerticalAlignment = VerticalAlignment.Top;
        Width = 760;
        Child = Pose.Column(
            16,
            Pose.Text("Data packs", "heading"),
            Pose.Text(
                "A pack gives clubs, people and competitions other names. Packs that lie in the folder “Packs” beside the saves stand here.",
                "t2",
                "wrap"
            ),
            packs
        );
        Fill();
    }

    private static DataPackController Controller => DataPackController.GetInstance();

    private void Fill()
    {
        packs.Children.Clear();
        // The entry for playing without a pack is made here and stands first; its size of 0 makes
        // Add leave the size text blank.
        Add(new DataPackEntry(DataPackConstants.FakeNamesDataPack, Translation.GetText("no-data-pack"), "", 0));
        foreach (var pack in Controller.GetNamePackList())
            Add(pack);
    }

    private void Add(DataPackEntry pack)
    {
        bool chosen = Controller.LoadedDataPackId == pack.Id;
        var choose = Pose.Button(chosen ? "In use" : "Use", () => Choose(pack), "small");
        // The loaded pack's button is disabled, so that pack can't be chosen again.
        choose.IsEnabled = !chosen;
        DockPanel.SetDock(choose, Dock.Right);
        // Rounds up to whole units of 1024: a size of 1537 gives about 1.5 and shows as 2 KB.
        var size = Pose.Text(pack.Size == 0 ? "" : $"{Math.Ceiling(pack.Size / 1024.0):N0} KB", "t3");
        size.VerticalAlignment = VerticalAlignment.Center;
        size.Margin = new Thickness(16, 0);
        DockPanel.SetDock(size, Dock.Right);
        var name = Pose.Text(pack.Name, "bold", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        packs.Children.Add(
            new Border
            {
                Classes = { "raise" },
                Padding = new Thickness(12, 8),
                Child = new DockPanel { Children = { choose, size, name } },
            }
        );
    }

    /// <summary>
    /// Serves as a button's action, so it is async void and no caller waits for it. ApplyDFLPack
    /// and Fill must come after the await, when the name pack has been changed.
    /// </summary>
    private async void Choose(DataPackEntry pack)
    {
        await Controller.ChangeNamePack(pack.Id, pack.Name, pack.Url);
        // The game's own pack goes with plain names for leagues and cups; these are the good ones.
        if (pack.Id == DataPackConstants.DefaultPackID)
            Controller.ApplyDFLPack();
        Fill();
    }
}
