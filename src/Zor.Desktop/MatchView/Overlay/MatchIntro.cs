using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>
/// Shown while the teams come out: the facts about the match before anybody can be seen, and then the line-ups on both sides of the teams.
/// </summary>
public sealed class MatchIntro : Grid
{
    private readonly SeController controller;
    private readonly Border facts,
        home,
        away;

    /// <summary>Shown during the anthems, while the teams of two countries stand in line. Null when clubs play.</summary>
    private readonly Border? anthems;

    public MatchIntro(WatchedMatch match, bool compact)
    {
        controller = match.Controller;
        var fixture = match.Controller.MatchdayData.matchFixture;
        var info = fixture.SeFixture;
        ColumnDefinitions = new ColumnDefinitions(compact ? "300,*,300" : "460,*,460");
        Margin = compact ? new Thickness(16, 120, 16, 84) : new Thickness(24, 168, 24, 120);
        var middle = new StackPanel
        {
            Spacing = 8,
            Children =
            {
                Line(info.tournName, compact ? "heading" : "title"),
                Line(info.stadium, "sub"),
                Line(Translation.GetText("attendance-of", ("Count", info.attendance.ToString("N0", AppState.Culture))), "t2"),
                Line(TimeDateHelpers.WriteHeading(fixture.time, "dddd d MMMM yyyy"), "t2"),
            },
        };
        if (match.Emblem is { } emblem)
            middle.Children.Insert(0, new Picture(emblem, compact ? 56 : 80) { HorizontalAlignment = HorizontalAlignment.Center });
        facts = new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(28, 20),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Child = middle,
            [ColumnProperty] = 1,
        };
        (home, away) = (Eleven(match, TeamID.HOME, compact, 0), Eleven(match, TeamID.AWAY, compact, 2));
        Children.AddRange([home, facts, away]);
        if (match.Nations is var (host, guest))
            Children.Add(anthems = Anthems(host, guest, compact));
    }

    public void Refresh()
    {
        IsVisible = controller.AreTeamsComingOut;
        // In the view from above there are no opening scenes, so everything is shown at once.
        bool isFlat = !controller.picture.In3D;
        facts.IsVisible = isFlat || controller.CutScene == eCutScene.TeamMatchDetails;
        home.IsVisible = away.IsVisible = isFlat || controller.IsLineUpWritten;
        if (anthems != null)
            anthems.IsVisible = isFlat || controller.CutScene == eCutScene.PrematchLineup;
    }

    private static Border Anthems(string host, string guest, bool compact)
    {
        var line = Line(Translation.GetText("national-anthems"), compact ? "heading" : "title");
        line.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(24, 14),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
            // Leaves room for the button below, which skips the entrance.
            Margin = new Thickness(0, 0, 0, compact ? 72 : 56),
            Child = Pose.Row(20, Flag(host), line, Flag(guest)),
            [ColumnSpanProperty] = 3,
        };

        static Picture Flag(string country) =>
            new()
            {
                Recipe = new FlagRecipe(country),
                Width = 60,
                Height = 40,
                VerticalAlignment = VerticalAlignment.Center,
            };
    }

    private static Border Eleven(WatchedMatch match, TeamID which, bool compact, int column)
    {
        bool isHome = which == TeamID.HOME;
        var side = match.Controller.MatchdayData.matchFixture.SeFixture.Side(which);
        var field = Shirt(isHome ? PitchPlayerType.HOME_PLAYER : PitchPlayerType.AWAY_PLAYER);
        var keeper = Shirt(isHome ? PitchPlayerType.HOME_GOALKEEPER : PitchPlayerType.AWAY_GOALKEEPER);
        var tokens = side
            .players.Skip(1)
            .Take(cInstructions.SLOTS)
            .OfType<SePlayerInfo>()
            .Select(player =>
                (Control)
                    new StackPanel
                    {
                        Children =
                        {
                            new Picture((player.pos & (int)PlayerPosition.GK) != 0 ? keeper : field, compact ? 30 : 60)
                            {
                                HorizontalAlignment = HorizontalAlignment.Center,
                            },
                            new Border
                            {
                                Classes = { "overScene" },
                                CornerRadius = new CornerRadius(4),
                                Padding = new Thickness(6, 1),
                                HorizontalAlignment = HorizontalAlignment.Center,
                                Child = new TextBlock
                                {
                                    Classes = { compact ? "caption" : "bold", "name" },
                                    MaxWidth = compact ? 92 : 106,
                                    Text = player.CalledName,
                                },
                            },
                        },
                    }
            )
            .ToList();
        return new Border
        {
            Classes = { "overScene" },
            ClipToBounds = true,
            // In the view from above, the border keeps this small pitch apart from the large one behind it.
            Padding = new Thickness(compact ? 6 : 10),
            Child = new SidePitch((byte)side.formationID, tokens, 0),
            [ColumnProperty] = column,
        };

        KitRecipe Shirt(PitchPlayerType type)
        {
            var outfit = Outfit.Of(match.Kits, type);
            return new(isHome ? match.Home : match.Away) { Worn = (outfit.Shirt, outfit.Second, outfit.Pattern, outfit.Strip) };
        }
    }

    private static TextBlock Line(string text, string look) =>
        new()
        {
            Classes = { look, "wrap" },
            Text = text,
            HorizontalAlignment = HorizontalAlignment.Center,
            TextAlignment = Avalonia.Media.TextAlignment.Center,
        };
}
