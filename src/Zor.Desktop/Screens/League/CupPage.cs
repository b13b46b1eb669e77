using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A domestic cup round by round.</summary>
[Screen(Constants.DOMESTICCUP_SCHEDULE_SCREEN)]
public sealed class CupPage : GamePage
{
    private const int InSight = 3;

    private Cup? chosen;

    /// <summary>-1 for the round that the cup has reached.</summary>
    private int round = -1;

    /// <summary>One of them runs like a continental competition, and has its page there.</summary>
    private static List<Cup> Cups =>
        Game.GetInstance().g_season.Cups.FindAll(cup => cup.Turn.Count > 0 || cup.CupDataID == Competition.ScottishCupData);

    protected override void OnOpened() => (chosen, round) = (Subject as Cup, -1);

    protected override Control Draw(bool compact)
    {
        var cups = Cups;
        // A new season may have put the chosen one away.
        if (chosen is not { Turn.Count: > 0 } || !cups.Contains(chosen))
        {
            var withRounds = cups.FindAll(cup => cup.Turn.Count > 0);
            (chosen, round) = (withRounds.Find(cup => cup.AssocID == Game.CurrentUserClubAssociationID) ?? withRounds.FirstOrDefault(), -1);
        }
        if (chosen is not { } shown)
            return new EmptyNote { Title = Translation.GetText("no-cups") };
        int current = round < 0 ? CupRounds.Reached(shown) : round;
        var choices = Choices(cups, shown, current);
        DockPanel.SetDock(choices, Dock.Top);
        var page = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { choices } };
        if (CupRounds.WinnerOf(shown, current) is > 0 and var winner)
            page.Children.Add(Winner(shown, winner));
        page.Children.Add(Rounds(shown, current, compact));
        return page;
    }

    private OptionsBar Choices(List<Cup> cups, Cup shown, int current)
    {
        var countries = cups.Select(cup => cup.AssocID).Distinct().ToList();
        var ofCountry = cups.FindAll(cup => cup.AssocID == shown.AssocID);
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center };
        bar.Add(
            Translation.GetText("choose-country"),
            countries.Select(country => new ChoiceView(CountryData.GetName(country), new FlagRecipe(CountryData.GetCode(country)))),
            index => Choose(cups.Find(cup => cup.AssocID == countries[index])!),
            countries.IndexOf(shown.AssocID)
        );
        bar.Add(
            Translation.GetText("choose-cup"),
            ofCountry.Select(cup => new ChoiceView(CupData.GetName(cup.CupDataID), Looks.Of(ImageType.Cup, cup.CupDataID))),
            index => Choose(ofCountry[index]),
            ofCountry.IndexOf(shown)
        ).Width = 232;
        bar.Add(
            Translation.GetText("choose-round"),
            Enumerable.Range(0, shown.NumRounds).Select(number => new ChoiceView(shown.GetRoundName(number))),
            index => Choose(shown, index),
            current
        ).Width = 200;
        return bar;
    }

    private void Choose(Cup cup, int ofRound = -1)
    {
        if (cup.CupDataID == Competition.ScottishCupData)
        {
            Hub.OpenCup(cup);
            return;
        }
        (chosen, round) = (cup, ofRound);
        Redraw();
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
                    new Picture
                    {
                        Width = 72,
                        Height = 72,
                        Recipe = TrophyImageController.GetCupTrophyImage(CupData.GetCupData(cup.CupDataID)!),
                    },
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
                Advice = Translation.GetText("cup-round-planned", ("Date", turns[0].Date.ToString("dddd d MMMM", AppState.Culture))),
            };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, list } },
            [Grid.ColumnProperty] = column,
        };
    }
}
