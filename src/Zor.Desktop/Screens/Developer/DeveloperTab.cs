using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>One part of the developer's page. It reads the open career and changes it at a press; its words are not translated.</summary>
public abstract class DeveloperTab
{
    public abstract string Name { get; }

    /// <summary>Whether it is about the club that the user leads.</summary>
    public virtual bool NeedsClub => false;

    protected static Game Game => World.Game.GetInstance();

    protected static UI Hub => UI.GetInstance();

    public abstract Control Draw();

    /// <summary>The players of the user's club, those first whom everybody knows.</summary>
    protected static List<PlayerData> UserSquad =>
        [.. World.Game.CurrentUserClubData!.squad.playerData.OrderByDescending(one => one.DisplayRating)];

    /// <summary>A button that reads, or changes nothing but the program.</summary>
    protected static Button Do(string name, Action action) => Pose.Button(name, () => Hub.WhenFree(action));

    /// <summary>A button that changes the career, which remembers that from then on.</summary>
    protected static Button Change(string name, Action action) =>
        Do(
            name,
            () =>
            {
                Game.IsChangedByDeveloper = true;
                action();
                if (Game.CurrentUserClub != null)
                    Game.g_trainingManager.SetDrillsAvailable();
                Hub.Frame.Refresh();
            }
        );

    protected static NumberField Number(string text) =>
        new()
        {
            Text = text,
            Width = 140,
            MaxLength = 9,
        };

    protected static int Read(TextBox field) => int.TryParse(field.Text, CultureInfo.InvariantCulture, out int number) ? number : 0;

    protected static StackPanel Line(params Control[] parts) => Pose.Row(12, parts);

    protected static ChoiceBox Choice(string name, IEnumerable<string> choices, int selected = 0, Action<int>? chosen = null) =>
        new(name, choices.Select(choice => (ChoiceView)choice), selected, chosen) { Width = double.NaN };

    /// <summary>Columns of panels, however high they are.</summary>
    protected static ScrollViewer Page(params Control[][] columns)
    {
        var page = Pose.Page(columns);
        page.Margin = default;
        return new ScrollViewer { Content = page };
    }

    protected static void Say(string text, ToastKind kind = ToastKind.News) => Helpers.ShowToast(text, kind);
}
