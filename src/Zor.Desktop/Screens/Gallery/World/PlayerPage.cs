/*
 * Builds a gallery page that shows one player at a time, with a search box in its head. Wide and
 * Compact both go through Make, which opens the sample career before it creates the outlook,
 * because the sample players are read from that career. The scenes and the search then act on the
 * outlook that was made last, which is held in one field.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One player of the career and his outlook. The user finds others by their id or a part of their name.</summary>
public sealed class PlayerPage : IGalleryPage
{
    private PlayerOutlook? outlook;

    public string Name => "Player";

    public int Order => 201;

    public bool ShowsCareer => true;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("keeper", () => outlook?.Show(SamplePeople.Keeper)),
            new("long name", () => outlook?.Show(SamplePeople.LongName)),
            new("newcomer", () => outlook?.Show(SamplePeople.Newcomer)),
            new("free agent", () => outlook?.Show(SamplePeople.FreeAgent)),
            new("retired", () => outlook?.Show(SamplePeople.Retired)),
            new("unknown", () => outlook?.Show(SamplePeople.Nobody)),
            new("ten years on", () => outlook?.GoTo(Game.GetInstance().CurrentDate.AddYears(10))),
        ];

    public Control Wide() => Make(compact: false);

    public Control Compact() => Make(compact: true);

    private Control Make(bool compact)
    {
        // Cleared first, so that scenes do nothing when the world is refused, instead of changing
        // an outlook from an earlier call.
        outlook = null;
        try
        {
            SampleCareer.Open();
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
        outlook = new PlayerOutlook(compact);
        outlook.Show(SamplePeople.Talent);
        var search = new TextBox
        {
            PlaceholderText = "Find a player by name or number",
            Width = 300,
            VerticalAlignment = VerticalAlignment.Center,
        };
        search.TextChanged += (_, _) => Find(search.Text?.Trim() ?? "");
        DockPanel.SetDock(search, Dock.Right);
        var title = Pose.Text("Player", "title");
        title.VerticalAlignment = VerticalAlignment.Center;
        var head = new DockPanel
        {
            Height = compact ? 56 : 72,
            Margin = new Thickness(compact ? 36 : 44, 0, compact ? 16 : 24, 0),
            Children = { search, title },
        };
        DockPanel.SetDock(head, Dock.Top);
        return new DockPanel { Children = { head, outlook } };
    }

    private void Find(string text)
    {
        // Text that parses as a whole number is taken as an id and not tried as a name: "12" shows
        // id 12, while "ast" goes to the name search. A name search without a result leaves the
        // current player in place.
        if (int.TryParse(text, AppState.Culture, out int id))
            outlook?.Show(id);
        else if (WorldSearch.FindPlayer(text) is { } player)
            outlook?.Show(player.Id);
    }
}
