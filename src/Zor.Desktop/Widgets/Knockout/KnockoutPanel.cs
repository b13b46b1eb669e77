/*
 * Puts the bracket of all rounds into a panel and, if there is a winner, a column with the trophy
 * and the winner's name at its right. Everything is built once in the constructor, so a later
 * result needs a new panel.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The rounds of a knockout competition up to the final. Once it is won, the trophy and the winner stand at the end.</summary>
public sealed class KnockoutPanel : Border
{
    public KnockoutPanel(IReadOnlyList<KnockoutRound> rounds, PictureRecipe trophy, ClubLook? winner, bool compact)
    {
        Classes.Add("panel");
        var content = new DockPanel { Margin = new Thickness(compact ? 12 : 20), HorizontalSpacing = compact ? 12 : 24 };
        // The winner's column must be added before the bracket, since a DockPanel gives its last
        // child the space that the others leave. In the other order, the bracket would be docked
        // and the column would fill the rest.
        if (winner != null)
            content.Children.Add(End(trophy, winner, compact));
        content.Children.Add(new KnockoutBracket(rounds, compact));
        Child = content;
    }

    private static StackPanel End(PictureRecipe trophy, ClubLook winner, bool compact)
    {
        // Serves both as the size of the picture and as the width of the column, so a long name
        // wraps under the trophy instead of taking room from the bracket.
        double size = compact ? 120 : 220;
        var name = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Center,
            Content = new TextBlock
            {
                Classes = { compact ? "sub" : "heading", "wrap" },
                Text = winner.Name,
                TextAlignment = TextAlignment.Center,
            },
        };
        UI.GetInstance().LinkToClub(name, winner.Id);
        return new StackPanel
        {
            Width = size,
            Spacing = 8,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
            Children =
            {
                new Picture(trophy, size),
                new TextBlock
                {
                    Classes = { "t2" },
                    Text = Translation.GetText("cup-winner"),
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
                name,
            },
        };
    }
}
