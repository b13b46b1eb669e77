using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The experience that the manager has gained from a match, line by line, and what it adds to his level.</summary>
public sealed class MatchXPPanel : Border
{
    private readonly StackPanel items = new StackPanel().Id("XPItems"),
        extras = new StackPanel { [Grid.ColumnProperty] = 1 }.Id("MultiplierPanel");

    /// <param name="match">The experience before it is multiplied.</param>
    public MatchXPPanel(MatchXPReward match)
    {
        Classes.Add("dialog");
        (Width, Padding) = (760, new Thickness(28));
        Item("Soccer", Translation.GetText("goals-scored"), match.GoalsFor);
        Item("Soccer", Translation.GetText("goals-conceded"), -match.GoalsAgainst);
        Item("ShieldCheckOutline", Translation.GetText("clean-sheet"), match.CleanSheet);
        Item("Numeric3CircleOutline", Translation.GetText("hattrick"), match.Hatrick);
        Item(
            match.MatchResult == MatchXPReward.WinAmount ? "TrophyOutline" : "HandshakeOutline",
            Translation.GetText(match.MatchResult == MatchXPReward.WinAmount ? "won" : "drawn"),
            match.MatchResult
        );
        if (items.Children.Count == 0)
            items.Children.Add(Pose.Text(Translation.GetText("nothing-for-performance"), "t2", "wrap"));

        match.ApplyAwayMod();
        match.ApplyOppMod();
        if (match.IsAway)
            Line(extras, "BusSide", Translation.GetText("away-bonus"), Factor(match.AwayForMultiplier, "0.##"));
        Line(extras, "ScaleBalance", Translation.GetText("opposition"), Factor(match.OppStrengthForMod, "0.00"));
        // Goals against count the less, the more all else does.
        if (match.GoalsAgainst > 0)
            Line(extras, "Soccer", Translation.GetText("goals-conceded"), Factor(match.AgainstMultiplier, "0.00"));
        Line(extras, "Sigma", Translation.GetText("performance-xp"), Xp(match.PerformanceTotal));
        Line(extras, "Whistle", Translation.GetText("match-played"), Cultures.More(Xp(match.MatchPlayedAmount)));

        var total = new TextBlock
        {
            Classes = { "xl", "gold" },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("Total");
        var title = Pose.Text(Translation.GetText("learned-from-match"), "title", "wrap");
        var words = Pose.Column(4, title);
        words.VerticalAlignment = VerticalAlignment.Center;
        if (match.fixture is { } fixture)
            words.Children.Add(Pose.Text($"{fixture.HomeClubName} {FixtureViews.Of(fixture).Score} {fixture.AwayClubName}", "t2", "name"));
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        var way = ManagerXPSlider.Now();
        Child = Pose.Column(
            20,
            new DockPanel { Children = { total, words } },
            new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("*,*"),
                ColumnSpacing = 40,
                Children = { items, extras },
            },
            new Border
            {
                Classes = { "raise" },
                Padding = new Thickness(20, 6, 20, 14),
                Child = way,
            }.Id("ManagerXPPanel")
        );

        Loaded += (_, _) =>
        {
            Routines.Current.Animate(
                Motion.Count,
                Easing.In,
                part => total.Text = Cultures.More(Xp((int)Math.Round(match.Total * part))),
                this,
                () => total.Text = Cultures.More(Xp(match.Total))
            );
            way.Gain(profile.ManagerLevel, profile.ManagerXP, profile.ManagerXP + match.Total);
        };
    }

    private static string Xp(int amount) => $"{amount} {Translation.GetText("abbr-xp")}";

    private static string Factor(float factor, string format) => "×" + factor.ToString(format, AppState.Culture);

    /// <summary>Adds a line, unless its amount is 0.</summary>
    private void Item(string icon, string name, int amount)
    {
        if (amount != 0)
            Line(items, icon, name, Cultures.Signed(amount), amount < 0);
    }

    private static void Line(StackPanel list, string icon, string name, string value, bool isBad = false)
    {
        var amount = Pose.Text(value, "bold", isBad ? "neg" : "plain");
        amount[DockPanel.DockProperty] = Dock.Right;
        var words = Pose.Text(name, "t2", "name");
        foreach (var text in new[] { amount, words })
            text.VerticalAlignment = VerticalAlignment.Center;
        list.Children.Add(
            new Border
            {
                Height = 40,
                BorderBrush = Paint.Raise,
                BorderThickness = new Thickness(0, 0, 0, 1),
                Child = new DockPanel
                {
                    HorizontalSpacing = 12,
                    Children =
                    {
                        new GameIcon
                        {
                            Icon = icon,
                            Size = 18,
                            Foreground = Paint.T3,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                        amount,
                        words,
                    },
                },
            }
        );
    }
}
