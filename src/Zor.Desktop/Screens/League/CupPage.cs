using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A domestic cup round by round.</summary>
[Screen(Constants.DOMESTICCUP_SCHEDULE_SCREEN)]
public sealed class CupPage : CupGamePage
{
    private const int InSight = 3;

    /// <summary>-1 for the round that the cup has reached.</summary>
    private int round = -1;

    public override object? Choice
    {
        get => (base.Choice, round);
        set => (base.Choice, round) = value is (int cup, int chosen) ? (cup, chosen) : (GroupChoices.None, -1);
    }

    protected override int PageWithGroups => Constants.CONTINENTALCUP_TABLE_SCREEN;

    protected override void OnOpened()
    {
        base.OnOpened();
        round = -1;
    }

    protected override Control Draw(Cup cup, bool compact)
    {
        int current = round >= 0 && round < cup.NumRounds ? round : CupRounds.Reached(cup);
        var choices = Choices(cup);
        choices
            .Add(
                Translation.GetText("choose-round"),
                Enumerable.Range(0, cup.NumRounds).Select(number => new ChoiceView(cup.GetRoundName(number))),
                index =>
                {
                    round = index;
                    Redraw();
                },
                current
            )
            .Width = 200;
        var page = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { choices } };
        if (CupRounds.WinnerOf(cup, current) is > 0 and var winner)
            page.Children.Add(Winner(cup, winner));
        page.Children.Add(Rounds(cup, current, compact));
        return page;
    }

    protected override void Choose(Cup cup)
    {
        round = -1;
        base.Choose(cup);
    }

    private static Border Winner(Cup cup, short club)
    {
        var name = new Button
        {
            Classes = { "bare" },
            Content = new TextBlock { Classes = { "title" }, Text = Club.GetName(club, false, false) },
        };
        Hub.LinkToClub(name, club);
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(20, 12),
            [DockPanel.DockProperty] = Dock.Top,
            Child = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 16,
                Children =
                {
                    new Picture(TrophyImageController.GetCupTrophyImage(CupData.GetCupData(cup.CupDataID)!), 72),
                    new StackPanel
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                        Children =
                        {
                            new TextBlock { Classes = { "t2" }, Text = Translation.GetText("cup-winner") },
                            name,
                        },
                    },
                },
            },
        };
    }

    /// <summary>The chosen round between the one before and the one after.</summary>
    private static Grid Rounds(Cup cup, int current, bool compact)
    {
        int shown = Math.Min(compact ? InSight - 1 : InSight, cup.NumRounds),
            start = Math.Clamp(current - 1, 0, cup.NumRounds - shown);
        var columns = new Grid { ColumnSpacing = FrameSizes.Of(compact).Gap };
        for (int column = 0; column < shown; column++)
        {
            columns.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            columns.Children.Add(Round(cup, start + column, column));
        }
        return columns;
    }

    private static Border Round(Cup cup, int number, int column)
    {
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = cup.GetRoundName(number),
            Margin = new Thickness(16, 14, 16, 6),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var turns = CupRounds.TurnsOf(cup, number);
        Control list = turns is [{ Fixture: [{ HomeTeamInitialised: true }, ..] }, ..]
            ? new MatchList(MatchWeekPanel.ByDay(turns.SelectMany(turn => turn.Fixture)))
            : new EmptyNote
            {
                Title = Translation.GetText("cup-not-drawn"),
                Advice = Translation.GetText("cup-round-planned", ("Date", TimeDateHelpers.Write(turns[0].Date, "dddd d MMMM"))),
            };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, list } },
            [Grid.ColumnProperty] = column,
        };
    }
}
