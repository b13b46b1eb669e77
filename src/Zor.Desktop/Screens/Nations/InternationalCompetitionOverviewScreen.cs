using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// How a user without a national team gets one: the teams that want him, those without a manager, and the tournaments that he could win.
/// </summary>
[Screen(Constants.INTERNATIONAL_COMP_OVERVIEW)]
public sealed class InternationalCompetitionOverviewScreen : GamePage
{
    protected override Control Draw(bool compact) => BesideOffers(About(compact), compact);

    /// <summary>
    /// A tournament before its next edition: when and where that is, who holds the title, and for a user without a national team the way to
    /// one.
    /// </summary>
    public static Control Ahead(Competition tournament, bool compact)
    {
        var start = tournament.GetStartDateForFutureCompetition();
        var words = Pose.Column(compact ? 8 : 16, Pose.Text(tournament.PackName, compact ? "title" : "xl", "wrap"));
        if (start != DateTime.MinValue)
            words.Children.Add(
                Pose.Text(
                    Translation.GetText("tournament-next", ("Name", tournament.PackName), ("Date", TimeDateHelpers.FullDate(start))),
                    "t2",
                    "wrap"
                )
            );
        if (tournament.NextHost is > 0 and var host)
            AddNation(host, Written.Named(Translation.GetText("tournament-host"), CountryData.GetName(host)));
        if (tournament.Honours.Count > 0)
        {
            short holders = tournament.Honours.MaxBy(winner => winner.Key).Value;
            AddNation(holders, Translation.GetText("tournament-holders", ("Country", InternationalTeam.GetName(holders))));
        }
        var stage = BesideTrophy(tournament.ID, words, compact);
        return Game.GetInstance().ManagesInternationalTeam ? stage : BesideOffers(stage, compact);

        void AddNation(short country, string text) =>
            words.Children.Add(
                Pose.Row(
                    12,
                    new Picture(Looks.Nation(country).Badge, compact ? 32 : 48),
                    new TextBlock { Text = text, VerticalAlignment = VerticalAlignment.Center }
                )
            );
    }

    private static Grid BesideOffers(Border left, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var right = new Grid
        {
            RowDefinitions = new RowDefinitions("*,Auto"),
            RowSpacing = gap,
            Children = { Offers(compact), Pick(compact) },
            [Grid.ColumnProperty] = 1,
        };
        Grid.SetRow(right.Children[1], 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,400" : "*,600"),
            ColumnSpacing = gap,
            Children = { left, right },
        };
    }

    /// <summary>A large picture of the most important trophy, and an explanation of how to play for it.</summary>
    private static Border About(bool compact)
    {
        const int world = (int)CompetitionID.FifaWorldCup;
        var words = Pose.Column(
            compact ? 8 : 16,
            Pose.Text(Translation.GetText("int-lead-a-country"), compact ? "title" : "xl", "wrap"),
            Pose.Text(Translation.GetText("int-management-explanation-1"), "t2", "wrap"),
            Pose.Text(Translation.GetText("int-management-explanation-2"), "t2", "wrap")
        );
        List<Fact> facts =
        [
            .. from tournament in Game.GetInstance().g_competitions.Values
            where tournament.IsInternationalMode
            let start = tournament.NextStart
            where start > Game.GetInstance().CurrentDate
            orderby start
            let day = TimeDateHelpers.FormatShortDateForVersion(start)
            select new Fact(
                tournament.PackName,
                tournament.NextHost is > 0 and var host ? Written.List([day, CountryData.GetName(host)]) : day
            ),
        ];
        if (Game.GetInstance().g_competitions.TryGetValue(world, out var greatest) && greatest.Honours.Count > 0)
            facts.Add(
                new(
                    Translation.GetText("int-world-champions"),
                    InternationalTeam.GetName(greatest.Honours.MaxBy(winner => winner.Key).Value)
                )
            );
        words.Children.Add(
            new TitleValueList
            {
                RowHeight = compact ? 30 : 42,
                Margin = new Thickness(0, compact ? 4 : 16, 0, 0),
                Facts = [.. facts],
            }
        );
        return BesideTrophy(world, words, compact);
    }

    private static Border BesideTrophy(int tournament, StackPanel words, bool compact)
    {
        words.VerticalAlignment = VerticalAlignment.Center;
        words.Margin = new Thickness(compact ? 24 : 48);
        words.MaxWidth = compact ? 380 : 520;
        return new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        // The foot of the trophy is dark and would not show on a darker green.
                        Ground = Paint.TurfRound,
                        Stripes = 10,
                        LineStrength = .14,
                        Box = 0,
                    },
                    new DockPanel
                    {
                        // Keeps the text and the trophy together in the middle.
                        HorizontalAlignment = HorizontalAlignment.Center,
                        Children =
                        {
                            new Picture(TrophyImageController.GetInternationalTrophyImage(tournament), compact ? 260 : 400)
                            {
                                VerticalAlignment = VerticalAlignment.Center,
                                Margin = new Thickness(0, 0, compact ? 24 : 48, 0),
                                [DockPanel.DockProperty] = Dock.Right,
                            },
                            words,
                        },
                    },
                },
            },
        };
    }

    /// <summary>The national teams that offer the user a job today, and the others without a manager.</summary>
    private static Border Offers(bool compact)
    {
        var managers = InternationalController.Instance.ManagerController;
        var vacant = InternationalController
            .GetUnmanagedTeams()
            .Except([.. managers.CurrentJobOffers, managers.CurrentPremiumJobOffer])
            .ToList();
        // Without the second list, the rows of the first have room to be higher.
        double height = (compact ? 52 : 68) * (vacant.Count > 0 ? 1 : 1.5);
        var rows = Pose.Column(0, Title("joboffers", compact));
        foreach (var team in managers.CurrentJobOffers)
            rows.Children.Add(Line(team, null, InternationalJobOffersModal.Open, height));
        rows.Children.Add(Line(managers.CurrentPremiumJobOffer, NationalJobs.PremiumNote, InternationalJobOffersModal.Open, height));
        if (vacant.Count > 0)
        {
            rows.Children.Add(Title("job-vacancies", compact));
            foreach (var team in vacant)
                rows.Children.Add(Line(team, Translation.GetText("int-vacant"), () => NationalJobs.Ask(team), height));
        }
        var view = Pose.Button(Translation.GetText("int-view-offers"), () => Hub.WhenFree(InternationalJobOffersModal.Open))
            .Id("ViewOffers");
        view.HorizontalAlignment = HorizontalAlignment.Stretch;
        view.Margin = new Thickness(16);
        DockPanel.SetDock(view, Dock.Bottom);
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    view,
                    new ScrollViewer { Content = rows },
                },
            },
        };
    }

    private static TextBlock Title(TextKey key, bool compact)
    {
        var title = Pose.Text(Translation.GetText(key), "panelTitle");
        title.Margin = new Thickness(16, compact ? 10 : 16, 16, 8);
        return title;
    }

    private static Button Line(InternationalTeam team, string? note, Action press, double height)
    {
        var words = Pose.Column(
            0,
            Pose.Text(team.Name, "panelTitle", "name"),
            Pose.Text(note ?? NationTexts.ExpectationOf(team), "small", "t2", "wrap")
        );
        double badge = Math.Round(height * .64);
        var row = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Height = height,
            Content = new DockPanel
            {
                Margin = new Thickness(16, 0),
                HorizontalSpacing = 14,
                Children =
                {
                    new RatingHexagon(team.Squad.Top15DisplayRating, Math.Round(height / 2))
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    new Picture(Looks.Nation(team.AssociationID).Badge, badge) { VerticalAlignment = VerticalAlignment.Center },
                    new SnugBlock { Child = words, VerticalAlignment = VerticalAlignment.Center },
                },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(row, team.Name);
        row.OnPress(() => Hub.WhenFree(press));
        return row;
    }

    private static Border Pick(bool compact)
    {
        var choose = Pose.Button(Translation.GetText("select-country"), () => Hub.WhenFree(InternationalTeamSelectModal.Open))
            .Id("PickTeam");
        DockPanel.SetDock(choose, Dock.Right);
        choose.VerticalAlignment = VerticalAlignment.Center;
        var words = Pose.Text(Translation.GetText("int-pick-yourself"), "t2", "wrap");
        words.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(16, compact ? 10 : 16),
            Child = new DockPanel { HorizontalSpacing = 16, Children = { choose, words } },
        };
    }
}
