/*
 * Opens the sample career, puts a browser of its world on a gallery page, and offers scenes that
 * lead that browser to a subject, a club or a search. The browser of the latest Wide or Compact
 * call is kept in a field, and the scenes act on that one.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The football world: continents, countries, leagues, clubs and their players, after some seasons.</summary>
public sealed class WorldPage : IGalleryPage
{
    private WorldBrowser? browser;

    public string Name => "World";

    public int Order => 200;

    public bool ShowsCareer => true;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("squad", () => browser?.Open(LastClub())),
            new(
                "player",
                () =>
                {
                    // This scene does not use the browser itself; the check stands for an opened
                    // career, without which the sample player cannot be looked up.
                    if (browser != null)
                        PlayerOutlookSheet.Open(SamplePeople.Talent);
                }
            ),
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
        // Stays null when the world is refused, so the scenes do nothing; with ?. even LastClub is
        // not evaluated then.
        browser = null;
        try
        {
            SampleCareer.Open();
            return browser = new WorldBrowser(compact);
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
    }

    /// <summary>A club from the end of the list, to show that it can be found.</summary>
    private static Club LastClub() => Game.GetInstance().g_LeagueData.Values.Last(league => league.Division > 1).Clubs[^1];
}
