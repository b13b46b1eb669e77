using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>Lists of players and of transfers.</summary>
public sealed class MarketPagesTests : IDisposable
{
    private const int UnionLeague = 32;

    private readonly CareerWindow career = new();
    private readonly UI hub;

    public MarketPagesTests()
    {
        var game = WorldLoader.Load();
        game.ChosenCountries = [Association.EnglandID];
        // Some players would not come to so small a club.
        game.InitialiseAll(LeagueData.GetLeague(UnionLeague)!.ClubIDs[0], seed: 7, gameLoading: false);
        hub = OpenCareer.Show();
        career.Test.Settle();
    }

    public void Dispose() => career.Dispose();

    [AvaloniaFact]
    public void TheHighestFeesStandOnTheFirstPageTheNewestAtTheTop()
    {
        var game = Game.GetInstance();
        var history = game.transfersControllerInstance.HistoryManager;
        foreach (var (number, player) in game.g_PlayerData.Values.Where(player => player.HasClub).Take(70).Index())
            history.AddTransferHistory(
                new Transfer
                {
                    PlayerId = player.Id,
                    Type = eType.Transfer,
                    // The highest fees are neither the first nor the last.
                    Amount = 1_000_000_000 + number * 37 % 70 * 1000,
                    Date = game.CurrentDate.AddDays(number),
                    SeasonId = Season.GetCurrentSeasonID(),
                }
            );
        Open(Constants.TRANSFERS_WORLD_SCREEN);
        CheckPage(69);
        Press("ChevronRight");
        CheckPage(39);
        // Whoever comes back from elsewhere begins with the first page again.
        Open(Constants.INBOX_SCREEN);
        Open(Constants.TRANSFERS_WORLD_SCREEN);
        CheckPage(69);

        void CheckPage(int highest)
        {
            var shown = Listed();
            Assert.Equal(shown.OrderByDescending(move => move.Date), shown);
            Assert.Equal(
                Enumerable.Range(0, 30).Select(rank => 1_000_000_000 + (highest - rank) * 1000),
                shown.Select(move => (int)move.Fee!.Value).OrderDescending()
            );
        }

        List<MoveView> Listed() => [.. hub.Frame.GetVisualDescendants().OfType<RowList<MoveView>>().Single().ItemsSource!.Cast<MoveView>()];
    }

    [AvaloniaFact]
    public void FiltersShowWhatIsAskedForAndListsFollowTheSwitch()
    {
        foreach (var player in Game.GetInstance().g_PlayerData.Values.Where(player => player.IsFreeAgent).Skip(20))
            player.CacheRating = 99;
        Open(Constants.SEARCH_SCREEN);
        Interested.IsChecked = true;
        var page = hub.Frame.GetVisualDescendants().OfType<PlayerSearchPage>().Single();
        string name = Game.CurrentUserClubData!.squad.playerData[0].Surname;
        hub.ChangeScreen(Constants.SEARCH_SCREEN, name, forceRedraw: true);
        career.Test.Settle();
        for (int frames = 0; frames < 1000 && page.IsSearching; frames++)
            career.Test.Pass(1 / 30.0);
        career.Test.Settle();
        Assert.True(page.Choice is (SearchTab.Found, string, List<PlayerData> { Count: > 0 }, _));
        Assert.False(Interested.IsChecked);

        foreach (var list in (SearchTab[])[SearchTab.ForSale, SearchTab.FreeAgents])
        {
            hub.Frame.GetVisualDescendants().OfType<Tabs>().Single(tabs => Node.GetId(tabs) == "Lists").SelectedIndex = (int)list;
            career.Test.Settle();
            Assert.True(Interested.IsChecked);
            Assert.NotEmpty(Shown());
            Assert.All(Shown(), Assert.True);
        }
        int willing = Shown().Count;
        Interested.IsChecked = false;
        career.Test.Settle();
        // Players who would join stand first.
        Assert.True(Shown().Count > willing);
        Assert.Equal(Shown().OrderDescending(), Shown());

        Press("PlayerAge");
        Press("GK");
        Assert.NotEmpty(List.Order);
        Assert.All(List.Order, player => Assert.True(Game.playerData(player.Id).IsGoalKeeper));
        // The shorter list is in the order that the user has chosen for the longer one.
        Assert.Equal(List.Order.Select(player => player.Age).Order(), List.Order.Select(player => player.Age));
    }

    [AvaloniaFact]
    public void WhoResizesTheWindowGoesOnTypingTheNameThatHeLooksFor()
    {
        Open(Constants.SEARCH_SCREEN);
        Field().Focus();
        career.Test.Window.KeyTextInput("Ander");
        career.Test.Window.Width = 1280;
        career.Test.Settle();
        career.Test.Window.KeyTextInput("son");
        Assert.Equal("Anderson", Field().Text);

        TextBox Field() => (TextBox)hub.Frame.FindShown("QuickSearch")!;
    }

    [AvaloniaFact]
    public void TwoJapaneseCharactersAreEnoughToFindAClub()
    {
        Game.CurrentUserClubData!.Name = "大阪";
        Open(Constants.CLUB_SEARCH_SCREEN);
        career.Test.Window.KeyTextInput("大阪");
        career.Test.Settle();
        Assert.Single(hub.Frame.GetVisualDescendants().OfType<ClubResults>());
    }

    [AvaloniaFact]
    public void WhatDependsOnAPositionDoesNotNarrowTheSearchWithoutOne()
    {
        var search = new PlayerSearch { selectedPositions = [PlayerPosition.MC], roleID = Constants.DescPlayMaker };
        search.selectedAttributes.Add(new AttributeSearch());
        career.Test.Stage.Page.Show(new SearchFilters(search, compact: false, () => { }, () => { }));
        career.Test.Settle();
        Assert.True(search.HasWishes);
        ((Button)career.Test.Stage.FindShown("Any")!).Press();
        Assert.False(search.HasWishes);
        Assert.Empty(search.selectedAttributes);
    }

    [AvaloniaFact]
    public void EveryStyleOfPlayThatCanBeSearchedForIsFound()
    {
        var known = Game.GetInstance().g_PlayerData.Values.Select(player => (int)player.Description).ToHashSet();
        var all = Constants.GetAllPlayerDescriptions();
        Assert.Equal(all.Where(style => known.Contains(style)), all.Where(style => PositionDraw.Draws(style)));
    }

    [AvaloniaFact]
    public void AYearOfThePastLeadsToItsSeason()
    {
        var season = new SeasonChoices();
        int drawn = 0;
        season.AddTo(new OptionsBar(), ["2024/2025", "2023/2024"], () => drawn++);
        Assert.False(season.Choose(2019, CompetitionType.League, 0));
        Assert.True(season.Choose(2024, CompetitionType.League, 0));
        Assert.Equal(("2023/2024", 1), (season.Chosen, drawn));
    }

    private Switch Interested => (Switch)hub.Frame.FindShown("Interested")!;

    private PlayerTable List => hub.Frame.GetVisualDescendants().OfType<PlayerTable>().Single();

    /// <summary>Whether the players on the list would join, from the top.</summary>
    private List<bool> Shown() => List.Order.Select(player => TransferLists.WouldJoin(Game.playerData(player.Id))).ToList();

    private void Open(int screen)
    {
        hub.ChangeScreen(screen);
        career.Test.Settle();
    }

    private void Press(string id)
    {
        ((Button)hub.Frame.FindShown(id)!).Press();
        career.Test.Settle();
    }
}
