using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class ContinentPagesTests : IDisposable
{
    private readonly Game game = new() { CurrentDate = new DateTime(2023, 8, 20) };
    private readonly IShell before = Shell.Current;

    public ContinentPagesTests()
    {
        Game.instance = game;
        for (short club = 1; club <= 16; club++)
            game.g_ClubData[club] = new Club { ID = club, Name = $"Club {club}" };
    }

    public void Dispose()
    {
        UI.Close();
        Game.instance = null;
        Shell.Current = before;
    }

    /// <summary>The semi-finals 4-6 and 1-8 came from these quarter-finals.</summary>
    [Fact]
    public void EachTieStandsBesideThoseItComesFrom()
    {
        List<List<List<Fixture>>> rounds = [Round((1, 2), (3, 4), (5, 6), (7, 8)), Round((4, 6), (1, 8)), Round((8, 6))];
        Assert.Equal(
            ["1-2 7-8 3-4 5-6", "1-8 4-6", "8-6"],
            KnockoutRounds
                .InOrder(rounds)
                .Select(round => string.Join(' ', round.Select(tie => $"{tie[0].HomeTeamID}-{tie[0].AwayTeamID}")))
        );
    }

    /// <summary>A cup of champions has neither groups nor qualifying rounds that would name its clubs.</summary>
    [Theory]
    [InlineData(CompetitionType.Continental)]
    [InlineData(CompetitionType.Cup)]
    public void WhoHasPlayedForAClubCountsThereEvenIfHeHasLeftIt(CompetitionType type)
    {
        var cup = new CompetitionStatsInfo { Type = type, Id = 7 };
        var player = game.g_PlayerData[1] = new PlayerData { Id = 1, ClubId = 3 };
        player.CareerStats.AddToStats(80, 90, 1, cup, isSub: false);
        player.CareerStats.AddToStats(80, 90, 2, cup, isSub: false);
        var best =
            type == CompetitionType.Cup
                ? CompetitionStats.OfCup(new Cup { CupDataID = cup.Id })
                : CompetitionStats.OfCompetition(new Competition { ID = cup.Id });
        Assert.Equal((2, 2), (best[player.Id].TotalAppearances, best[player.Id].ClubId));
    }

    /// <summary>A country may have the same id as the user's club, and must not be marked as his.</summary>
    [Fact]
    public void NationsHaveABracketWithoutTheMatchForThirdPlace()
    {
        game.managedClub = [new ManagedClub { ClubID = 13 }];
        var tournament = new Competition
        {
            ID = (int)CompetitionID.CopaAmerica,
            Mode = GameMode.International,
            Status = ContinentalCompStatus.InternationalSemiFinal,
        };
        foreach (
            var (day, (stage, home, away)) in new (string, short, short)[]
            {
                ("semi-final", 11, 12),
                ("semi-final", 13, 14),
                ("knockout-page-third-place-playoff", 12, 0),
                ("final", 13, 0),
            }.Index()
        )
        {
            foreach (short team in new[] { home, away })
            {
                game.g_CountryData[team] = new CountryData { Code = $"C{team}" };
                game.g_InternationalTeam[team] = new InternationalTeam { AssociationID = team };
            }
            var match = new Fixture
            {
                MatchType = (int)GameMode.International,
                competitiontype = (int)CompetitionType.International,
                StageName = stage,
                Time = game.CurrentDate.AddDays(day),
            };
            match.SetTeams(home, away);
            tournament.Cup.Turn.Add(new Turn { RoundName = stage, Fixture = [match] });
        }
        var ties = KnockoutRounds.Of(tournament).ConvertAll(round => round.Ties);
        Assert.Equal(
            [
                [(-11, -12), (-13, -14)],
                [(-13, null)],
            ],
            ties.Select(round => round.Select(tie => (tie.Upper?.Id, tie.Lower?.Id)))
        );
        Assert.DoesNotContain(ties.SelectMany(round => round), tie => tie.IsOwn);
    }

    [Theory]
    [InlineData("0 6 7", "0 6|7")]
    [InlineData("0 21 24 28", "0|21 24|28")]
    [InlineData("", "")]
    public void AWeekBeginsSevenDaysAfterTheFirst(string days, string weeks) =>
        Assert.Equal(
            weeks,
            string.Join(
                '|',
                CalendarWeeks
                    .Of(days.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(day => Match(1, 2, int.Parse(day))))
                    .Select(week => string.Join(' ', week.Select(match => (match.Time - game.CurrentDate).Days)))
            )
        );

    /// <summary>The groups of last season are still stored when the next qualifiers are played.</summary>
    [Theory]
    [InlineData(ContinentalCompStatus.NotInitialised, "")]
    [InlineData(ContinentalCompStatus.Qualifiers, "Qualifiers")]
    [InlineData(ContinentalCompStatus.PlayOffs, "Qualifiers")]
    [InlineData(ContinentalCompStatus.GroupStage, "Qualifiers Groups")]
    [InlineData(ContinentalCompStatus.CupStage, "Qualifiers Groups Knockout")]
    public void OnlyStagesOfThisEditionAreOffered(ContinentalCompStatus status, string stages)
    {
        var competition = new Competition { Status = status, Groups = [new CupGroup()] };
        competition.Qualifiers.Turn.Add(new Turn());
        if (status == ContinentalCompStatus.CupStage)
            competition.Cup.Turn.Add(new Turn());
        Assert.Equal(stages, string.Join(' ', ContinentalStages.Of(competition)));
    }

    [AvaloniaFact]
    public void WinnersSinceTheCareerBeganStandSideBySide()
    {
        game.StartDate = new DateTime(2023, 7, 1);
        Competition[] competitions =
        [
            new()
            {
                Name = "Crown",
                Honours =
                {
                    [2022] = 1,
                    [2023] = 2,
                    [2024] = 3,
                },
            },
            new() { Name = "Shield", Honours = { [2024] = 4 } },
        ];
        _ = new UI(new ScreenRegistry(typeof(DrawPage)));
        using var window = new TestWindow();
        var board = new WinnersBoard(competitions, Looks.KnownClub, compact: false);
        window.Stage.Page.Show(board);
        window.Settle();
        Assert.Equal(["Crown", "Shield", "2024", "Club 3", "Club 4", "2023", "Club 2"], TestWindow.TextsOf(board));
    }

    /// <summary>The draw goes to the user's club, then ball by ball, by itself and all at once, and leads to the groups.</summary>
    [AvaloniaFact]
    public void TheUserSeesTheGroupsBeingDrawn()
    {
        using var window = new TestWindow();
        game.managedClub = [new ManagedClub { ClubID = 3 }];
        var competition = new Competition
        {
            Name = "Crown",
            Groups =
            [
                .. Enumerable
                    .Range(0, 4)
                    .Select(group => new CupGroup
                    {
                        GroupNumber = group,
                        TeamIDs = [.. Enumerable.Range(4 * group + 1, 4).Select(club => (short)club)],
                        ClubIndex = [3, 2, 1, 0],
                    }),
            ],
        };
        var hub = new UI(new ScreenRegistry(typeof(DrawPage)));
        window.Stage.Page.Show(hub.Frame);
        hub.ChangeScreen(Constants.CUP_DRAW_SCREEN, competition);
        window.Settle();
        Assert.Empty(Drawn());

        Press("ContinueBtn");
        Assert.Equal(["Club 4", "Club 3"], Drawn());
        Press("cup-draw-next-team");
        Assert.Equal(3, Drawn().Count);
        Press("cup-draw-auto");
        window.Pass(.3);
        Assert.Equal(4, Drawn().Count);
        window.Pass(2);
        Assert.Equal(6, Drawn().Count);
        Press("cup-draw-complete");
        window.Pass(2);
        Assert.Equal(16, Drawn().Count);
        Assert.Null(new DrawPage().NextStep);
        Assert.NotNull(Find("cup-draw-finish"));
        Assert.Equal((Constants.CONTINENTALCUP_TABLE_SCREEN, competition.ID), new GroupDraw(competition).After);

        Button? Find(string key) => hub.Frame.GetVisualDescendants().OfType<Button>().FirstOrDefault(button => Node.GetId(button) == key);

        void Press(string key)
        {
            Find(key)!.Press();
            window.Settle();
        }

        List<string?> Drawn() => [.. hub.Frame.GetVisualDescendants().OfType<ClubCell>().Select(cell => cell.Node<TextBlock>("Name").Text)];
    }

    /// <summary>The last tie is drawn first. Whoever is out of the cup sees all at once.</summary>
    [AvaloniaTheory]
    [InlineData(3, 2)]
    [InlineData(1, 1)]
    [InlineData(9, 1)]
    public void ContinueShowsTheUsersOwnTieAndThenAllOthers(short own, int presses)
    {
        using var window = new TestWindow();
        game.managedClub = [new ManagedClub { ClubID = own }];
        var cup = new Cup
        {
            Name = "Crown Cup",
            NumRounds = 3,
            Turn = [new Turn { Fixture = [Match(1, 2, 9), Match(3, 4, 9), Match(5, 6, 9), Match(7, 8, 9)] }],
        };
        var hub = new UI(new ScreenRegistry(typeof(DrawPage)));
        window.Stage.Page.Show(hub.Frame);
        hub.ChangeScreen(Constants.CUP_DRAW_SCREEN, cup);
        window.Settle();
        var page = hub.Frame.GetVisualDescendants().OfType<DrawPage>().Single();
        for (int taken = 0; taken < presses; taken++)
            page.NextStep!.Take();
        Assert.Null(page.NextStep);
    }

    [AvaloniaFact]
    public void ATitleIsCelebratedUntilTheUserGoesOn()
    {
        using var window = new TestWindow();
        Shell.Current = new WindowShell();
        game.managedClub = [new ManagedClub { ClubID = 1 }];
        window.Stage.Page.Show(new UI(new ScreenRegistry(typeof(DrawPage))).Frame);

        new CompetitionWin(CompetitionType.Continental, (int)CompetitionID.UefaChampionsLeague, 1_000_000).Celebrate();
        window.Settle();
        var dialog = Assert.IsType<CompetitionWinnersModal>(window.Modals.Top);
        // So the space bar leads on.
        Assert.True(dialog.Node<Button>("ConfirmBtn").IsFocused);
        dialog.Node<Button>("ConfirmBtn").Press();
        window.Pass(1);
        Assert.Null(window.Modals.Top);
    }

    private static List<List<Fixture>> Round(params (short Home, short Away)[] ties) =>
        [.. ties.Select(tie => new List<Fixture> { new() { TeamIDs = [tie.Home, tie.Away] } })];

    private Fixture Match(short home, short away, int day) => new() { TeamIDs = [home, away], Time = game.CurrentDate.AddDays(day) };
}
