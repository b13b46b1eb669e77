/*
 * Switches one page area between four subjects and a table of search results. Choosing a tab or
 * changing the search text raises an event, and its handler builds a new control that replaces the
 * old one. The public methods work by setting the same tabs and text box, so calls from code and
 * input from the user take the same path. Views are not kept, so returning to a subject starts it
 * afresh.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The football world as it was loaded, subject by subject, with a search over all of it.</summary>
public sealed class WorldBrowser : DockPanel
{
    private const int LeastLetters = 2;

    private static readonly Column<Found>[] foundColumns =
    [
        WorldColumns.Picture<Found>("Picture", 30, 30, found => found.Picture, 0),
        Columns.Text<Found>("Name", "name", 300, found => found.Name, 0, look: "bold"),
        Columns.Text<Found>("Kind", "kind", 120, found => found.Kind, look: "t2"),
        Columns.Text<Found>("Place", "where", 300, found => found.Place, look: "t2"),
    ];

    private readonly bool compact;
    /// <summary>
    /// The positions matter: the switch in ShowSubject, the numbers given to Go and those that
    /// callers pass to ShowSubject all count from this order, starting at 0.
    /// </summary>
    private readonly Tabs subjects = new() { ItemsSource = new[] { "Leagues", "National teams", "Competitions", "Formations" } };
    private readonly TextBox search = new()
    {
        PlaceholderText = "Find a club, player or country",
        Width = 300,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Panel page = new();

    public WorldBrowser(bool compact)
    {
        this.compact = compact;
        Margin = new Thickness(compact ? 16 : 24);
        SetDock(search, Dock.Right);
        var title = Pose.Text("World", "title");
        title.VerticalAlignment = VerticalAlignment.Center;
        title.Margin = new Thickness(20, 0, 24, 0);
        var head = new DockPanel
        {
            Height = 48,
            Margin = new Thickness(0, 0, 0, 16),
            Children = { search, title, subjects },
        };
        SetDock(head, Dock.Top);
        Children.Add(head);
        Children.Add(page);
        subjects.SelectionChanged += (_, _) => ShowSubject();
        search.TextChanged += (_, _) => ShowFound();
        // A press on a subject ends the search, even when that subject is already chosen.
        subjects.Tapped += (_, _) => search.Text = "";
        // The tabs have chosen their first subject before the handler above was attached.
        ShowSubject();
    }

    /// <summary>
    /// The view is built by the handler of SelectionChanged, so choosing the current subject again
    /// builds nothing.
    /// </summary>
    public void ShowSubject(int subject) => subjects.SelectedIndex = subject;

    public void Find(string text) => search.Text = text;

    public void Open(Club club) => Go<LeaguesView>(0).Open(club);

    public void Open(InternationalTeam team) => Go<NationsView>(1).Open(team);

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Views are rebuilt to pick up the new names. The subscription lasts only while the
        // browser is attached, because the controller would otherwise hold on to it and keep
        // rebuilding a page that is off screen.
        DataPackController.GetInstance().OnNamesChanged += ShowSubject;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        DataPackController.GetInstance().OnNamesChanged -= ShowSubject;
        base.OnDetachedFromVisualTree(e);
    }

    /// <summary>Ends a search, opens a subject and returns its view.</summary>
    private T Go<T>(int subject)
        where T : Control
    {
        search.Text = "";
        subjects.SelectedIndex = subject;
        // If the subject was already chosen, setting the index raised no event and the search
        // results may still be in the page. The view is then built here, so that the cast below
        // holds.
        if (page.Children[0] is not T)
            ShowSubject();
        return (T)page.Children[0];
    }

    private void ShowSubject() =>
        Show(
            subjects.SelectedIndex switch
            {
                0 => new LeaguesView(compact),
                1 => new NationsView(compact),
                2 => new CompetitionsView(compact),
                _ => new FormationsView(),
            }
        );

    private void ShowFound()
    {
        string text = search.Text?.Trim() ?? "";
        // Counted after trimming, so " a " is one letter and starts no search, while "as" does.
        if (text.Length < LeastLetters)
        {
            // Only a table of results is replaced. Any other view stays as it is, so a first
            // letter typed does not reset it, nor does a text change that is reported after Go has
            // opened a view.
            if (page.Children is [Border { Name: nameof(Found) }])
                ShowSubject();
            return;
        }
        var table = new Table<Found>(foundColumns) { Items = WorldSearch.Find(text).ToArray() };
        table.Chosen += found => found?.Open(this);
        Show(
            new Border
            {
                Name = nameof(Found),
                Classes = { "panel" },
                Child = table,
            }
        );
    }

    /// <summary>
    /// Keeps exactly one child in the page, which Go and ShowFound rely on when they look at its
    /// content.
    /// </summary>
    private void Show(Control control)
    {
        page.Children.Clear();
        page.Children.Add(control);
    }
}
