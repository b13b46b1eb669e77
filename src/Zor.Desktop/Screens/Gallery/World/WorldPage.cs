using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The football world: continents, countries, leagues, clubs and their players, as the built files give them.</summary>
public sealed class WorldPage : IGalleryPage
{
    private WorldBrowser? browser;

    public string Name => "World";

    public int Order => 200;

    public IReadOnlyList<GalleryScene> Scenes =>
    [
        new("squad", () => browser?.Open(LastClub())),
        new("national teams", () => browser?.ShowSubject(1)),
        new("competitions", () => browser?.ShowSubject(2)),
        new("formations", () => browser?.ShowSubject(3)),
        new("data packs", () => browser?.ShowSubject(4)),
        new("search", () => browser?.Find("ast")),
    ];

    public Control Wide() => Make(compact: false);

    public Control Compact() => Make(compact: true);

    private Control Make(bool compact)
    {
        browser = null;
        try
        {
            Load();
            return browser = new WorldBrowser(compact);
        }
        catch (WorldDataException fault)
        {
            return Refusal(fault);
        }
    }

    private static void Load()
    {
        if (Game.instance?.g_ClubData.Count > 0)
            return;
        WorldLoader.Load();
        var packs = DataPackController.GetInstance();
        packs.ApplyDFLPack();
        _ = packs.ReloadNamePack();
    }

    /// <summary>A club far from the first of the list.</summary>
    private static Club LastClub() => Game.GetInstance().g_LeagueData.Values.Last(league => league.Division > 1).Clubs[^1];

    private static StackPanel Refusal(WorldDataException fault)
    {
        var panel = Pose.Column(16,
            Pose.Text("The football world cannot be opened", "xl", "wrap"),
            new SelectableTextBlock { Text = fault.Message, Classes = { "reading" } });
        panel.Width = 760;
        panel.HorizontalAlignment = HorizontalAlignment.Center;
        panel.VerticalAlignment = VerticalAlignment.Center;
        return panel;
    }
}
