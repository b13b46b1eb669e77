using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Finds clubs of the whole world while the user types.</summary>
[Screen(Constants.CLUB_SEARCH_SCREEN)]
public sealed class ClubSearchPage : GamePage
{
    private const int FewestLetters = 3,
        MostShown = 30;

    private string words = "";

    protected override Control Draw(bool compact)
    {
        var results = new Decorator();
        var field = new TextBox
        {
            PlaceholderText = Translation.GetText("type-club-name"),
            Text = words,
            CaretIndex = words.Length,
            [DockPanel.DockProperty] = Dock.Top,
        }.Id("InputField");
        field.TextChanged += (_, _) =>
            Hub.Look(() =>
            {
                words = field.Text?.Trim() ?? "";
                Show();
            });
        field.AttachedToVisualTree += (_, _) => field.Focus();
        Show();
        return new DockPanel
        {
            MaxWidth = 900,
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children = { field, results },
        };

        void Show() =>
            results.Child =
                Helpers.LengthOfName(words) >= FewestLetters
                    ? new ClubResults(FoundTeam.FindClubs(words, MostShown))
                    : new Border
                    {
                        Classes = { "panel" },
                        Child = new EmptyNote
                        {
                            Title = Translation.GetText("search-club"),
                            Advice = Translation.GetText("search-club-advice"),
                        },
                    };
    }
}
