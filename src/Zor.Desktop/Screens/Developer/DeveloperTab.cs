using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>One part of the developer's page. It reads the open career and changes it at a press; its words are not translated.</summary>
public abstract class DeveloperTab
{
    public abstract string Name { get; }

    /// <summary>Whether the tab needs a career in which the user manages a club.</summary>
    public virtual bool NeedsClub => false;

    protected static Game Game => World.Game.GetInstance();

    protected static UI Hub => UI.GetInstance();

    public abstract Control Draw();

    /// <summary>The players of the user's club, the best first.</summary>
    protected static List<PlayerData> UserSquad =>
        [.. World.Game.CurrentUserClubData!.squad.playerData.OrderByDescending(one => one.DisplayRating)];

    /// <summary>A button that only reads the career, or changes nothing but the running program.</summary>
    protected static Button Do(string name, Action action) => Pose.Button(name, () => Hub.WhenFree(action));

    /// <summary>A button that changes the career. The career remembers that it has been changed this way.</summary>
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

    /// <summary>A page of panels in columns, which scrolls when they are too high.</summary>
    protected static ScrollViewer Page(params Control[][] columns)
    {
        var page = Pose.Page(columns);
        page.Margin = default;
        return new ScrollViewer { Content = page };
    }

    protected static void Say(string text, ToastKind kind = ToastKind.News) => Helpers.ShowToast(text, kind);
}
