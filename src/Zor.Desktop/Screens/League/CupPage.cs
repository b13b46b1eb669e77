using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A domestic cup: its rounds with all matches, and the road to the final as a bracket.</summary>
[Screen(Constants.DOMESTICCUP_SCHEDULE_SCREEN)]
public sealed class CupPage : CupGamePage
{
    private const int InSight = 3;

    /// <summary>The round that the user has chosen; -1 for the one that the cup has reached.</summary>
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
        // The last choice, after all rounds, is the road to the final.
        int road = cup.NumRounds,
            reached = CupRounds.Reached(cup),
            current = round >= 0 && round <= road ? round
            : reached < CupRounds.StartOfRoad(cup) ? reached
            : road;
        var choices = Choices(cup);
        choices
            .Add(
                Translation.GetText("choose-round"),
                Enumerable
                    .Range(0, road)
                    .Select(number => new ChoiceView(cup.GetRoundName(number)))
                    .Append(new ChoiceView(Translation.GetText("road-to-final"))),
                index =>
                {
                    round = index;
                    Redraw();
                },
                current
            )
            .Width = 200;
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                current < road
                    ? Rounds(cup, current, compact)
                    : new KnockoutPanel(
                        CupRounds.Road(cup),
                        TrophyImageController.GetCupTrophyImage(CupData.GetCupData(cup.CupDataID)!),
                        Looks.Team(CupRounds.WinnerOf(cup), GameMode.Club),
                        compact
                    ),
            },
        };
    }

    protected override void Choose(Cup cup)
    {
        round = -1;
        base.Choose(cup);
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
