using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The matches in a message: one as a picture, those to come as lists.</summary>
public static class MessageMatches
{
    private const int MostDates = 3,
        MonthsToNextRound = 4;

    /// <summary>A picture of the match that a message is about, until its season is over.</summary>
    public static Control? Picture(Message message, bool compact)
    {
        if (MatchOf(message) is not { TeamsInitialised: true } match)
            return null;
        bool isOver = message.IsFullMatch && match.IsPlayed;
        var centre = new StackPanel { VerticalAlignment = VerticalAlignment.Center };
        centre.Children.Add(
            Line(
                isOver ? Written.Score(match.homeScore, match.awayScore) : TimeDateHelpers.FormatTimeOnly(match.Time),
                compact ? "title" : "xl"
            )
        );
        centre.Children.Add(
            Line(isOver && MatchTexts.Tie(match) is { } tie ? tie : TimeDateHelpers.FormatDayAndMonth(match.Time), "small", "t2")
        );
        var up = new MatchUp(Looks.Club(match.HomeTeamID), Looks.Club(match.AwayTeamID), centre, badgeSize: compact ? 64 : 96)
        {
            Height = compact ? 168 : 232,
        };
        string place =
            match.attendance > 0 && isOver
                ? Translation.GetText("attendance-of", ("Count", match.attendance.ToString("n0", AppState.Culture)))
                : StadiumData.GetName(match.stadiumid);
        var note = new TextBlock
        {
            Classes = { "small", "t2" },
            Text = Written.List([match.CompetitionName, place]),
            HorizontalAlignment = HorizontalAlignment.Center,
            Margin = new Thickness(0, 8),
        };
        return new Border
        {
            Classes = { "raise" },
            ClipToBounds = true,
            Child = new StackPanel { Children = { up, note } },
        };
    }

    /// <summary>The first match of a season and other important ones, or the matches that a player misses.</summary>
    public static IEnumerable<Control> Lists(UI hub, Message message, bool compact)
    {
        var matches = message.Matches.ConvertAll(match => match.MessageImportantFixture);
        if (matches.Count == 0)
            yield break;
        if (message.SubType == MessageSubType.Player)
        {
            yield return Titled("banned-player-text", matches.Take(MostDates));
            yield break;
        }
        yield return Titled("first-fixture-title", matches.Take(1));
        if (matches.Count > 1)
            yield return Titled("important-fixtures-title", matches.Skip(1).Take(MostDates));

        StackPanel Titled(TextKey key, IEnumerable<FirstFixtureDetails> shown)
        {
            var list = new StackPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle" },
                        Text = Translation.GetText(key),
                        Margin = new Thickness(0, 0, 0, 8),
                    },
                },
            };
            list.Children.AddRange(shown.Select(match => Row(hub, match, compact)));
            return list;
        }
    }

    private static Fixture? MatchOf(Message message) =>
        message.TemplateID == MessageID.Conti_Cup_Round_Drawn ? Drawn(message)
        : message.SubType == MessageSubType.Match && message.Matches.Count == 0 ? message.Match.MessageFixture.GetFixtureObject()
        : null;

    /// <summary>
    /// The next match of the user's club in the competition that was drawn. The message itself names only the competition.
    /// </summary>
    private static Fixture? Drawn(Message message) =>
        Game
            .CurrentUserClubData?.Schedule.Select(entry => entry.Fixture)
            .FirstOrDefault(match =>
                match?.competitiontype == (int)CompetitionType.Continental
                && match.CompetitionID == message.Club.CompetitionID
                && match.Time > message.Date
                && match.Time < message.Date.AddMonths(MonthsToNextRound)
            );

    private static Button Row(UI hub, FirstFixtureDetails match, bool compact)
    {
        var date = new TextBlock
        {
            Classes = { "bold" },
            Text = TimeDateHelpers.FormatDayAndMonth(match.Date),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "sub", "name" }, Text = Zor.World.Club.GetName(match.Opponent, false, false) },
                new TextBlock
                {
                    Classes = { "small", "t2", "name" },
                    Text = Written.List([
                        match.Venue switch
                        {
                            "home" => Translation.GetText("match-at-home"),
                            "away" => Translation.GetText("match-away"),
                            var ground => ground,
                        },
                        Helpers.GetCompetitionName(match.CompetitionType, match.CompetitionID),
                    ]),
                },
            },
        };
        double badge = compact ? 32 : 40;
        var button = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new Border
            {
                Height = compact ? 50 : 64,
                Padding = new Thickness(12, 0),
                BorderBrush = Paint.Raise,
                BorderThickness = new Thickness(0, 1, 0, 0),
                Child = new DockPanel
                {
                    HorizontalSpacing = 14,
                    Children = { date, new Picture(new BadgeRecipe(Looks.Club(match.Opponent)), badge), words },
                },
            },
        };
        hub.LinkToClub(button, match.Opponent);
        return button;
    }

    private static TextBlock Line(string text, params string[] classes)
    {
        var line = new TextBlock { Text = text, HorizontalAlignment = HorizontalAlignment.Center };
        line.Classes.AddRange(classes);
        return line;
    }
}
