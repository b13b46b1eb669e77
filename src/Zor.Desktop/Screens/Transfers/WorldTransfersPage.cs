using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using ScreenGroup = Zor.Core.Constants.ScreenGroup;

namespace Zor.Desktop;

/// <summary>
/// The transfer fees of this season, in the whole world or in one country or league, with thirty transfers on each page. Those of the whole
/// world begin with the highest.
/// </summary>
[Screen(Constants.TRANSFERS_WORLD_SCREEN)]
public sealed class WorldTransfersPage : GamePage
{
    private const int numberPerPage = 30;

    private int country;
    private int league;
    private int currentPage;
    private bool all;

    public override object? Choice
    {
        get => (all, country, league, currentPage);
        set =>
            (all, country, league, currentPage) = value is (bool, int, int, int) and var chosen ? ((bool, int, int, int))chosen : default;
    }

    /// <summary>Whoever comes from elsewhere than the other pages about transfers begins with the whole world.</summary>
    protected override void OnOpened()
    {
        if (Hub.Choices[ScreenGroup.Transfers] == GroupChoices.None)
            Choice = null;
        Hub.Choices[ScreenGroup.Transfers] = 0;
    }

    protected override Control Draw(bool compact)
    {
        var known = Game.GetInstance().g_PlayerData;
        var moves = (
            all ? TransferLists.AllTransfers()
            : league > 0 ? TransferSearch.SearchByLeague(league)
            : country > 0 ? TransferSearch.SearchByCountry(country)
            : TransferSearch.PaidTransfers()
        ).FindAll(move => known.ContainsKey(move.PlayerId));
        int pages = (moves.Count + numberPerPage - 1) / numberPerPage;
        currentPage = Math.Clamp(currentPage, 0, Math.Max(pages - 1, 0));
        var table = MoveColumns.Table(
            moves.Skip(currentPage * numberPerPage).Take(numberPerPage),
            MoveColumns.From,
            MoveColumns.To,
            MoveColumns.Fee,
            MoveColumns.Date
        );
        table.SortBy("Date", falling: true);
        var head = new DockPanel
        {
            Height = 64,
            Margin = new Thickness(16, 0),
            Children = { Turner(pages), Choices() },
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { head, table } },
        };
    }

    private OptionsBar Choices()
    {
        var countries = Game.GetInstance().ChosenCountries;
        var leagues = country == 0 ? [] : Association.GetAllLeagues(country);
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center };
        bar.Add(
            Translation.GetText("moves-shown"),
            [Translation.GetText("purchases"), Translation.GetText("purchases-and-loans")],
            chosen => Choose(() => all = chosen == 1),
            all ? 1 : 0
        ).Width = 208;
        if (all)
            return bar;
        bar.Add(
            Translation.GetText("country"),
            [Translation.GetText("all-countries"), .. countries.Select(ChoiceView.Country)],
            chosen => Choose(() => (country, league) = (chosen == 0 ? 0 : countries[chosen - 1], 0)),
            countries.IndexOf(country) + 1
        );
        if (country > 0)
            bar.Add(
                Translation.GetText("league"),
                [Translation.GetText("all-leagues"), .. leagues.Select(entry => new ChoiceView(LeagueData.GetName(entry.LeagueDataID)))],
                chosen => Choose(() => league = chosen == 0 ? 0 : leagues[chosen - 1].LeagueDataID),
                leagues.FindIndex(entry => entry.LeagueDataID == league) + 1
            ).Width = 208;
        return bar;
    }

    private void Choose(Action change)
    {
        change();
        currentPage = 0;
        Redraw();
    }

    private StackPanel Turner(int pages)
    {
        var text = new TextBlock
        {
            Classes = { "bold" },
            Text = $"{currentPage + 1} / {pages}",
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("Page");
        return new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            IsVisible = pages > 0,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Arrow("ChevronLeft", "previous-page", -1, currentPage > 0),
                text,
                Arrow("ChevronRight", "next-page", 1, currentPage + 1 < pages),
            },
            [DockPanel.DockProperty] = Dock.Right,
        };
    }

    private Button Arrow(string icon, TextKey name, int step, bool canTurn)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon, Size = 20 },
            IsEnabled = canTurn,
        }.Id(icon);
        AutomationProperties.SetName(button, Translation.GetText(name));
        button.OnPress(() =>
        {
            currentPage += step;
            Redraw();
        });
        return button;
    }
}
