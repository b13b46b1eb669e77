using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club that the user could manage: its ground in its colours, its place in the league, and how strong and rich it is.</summary>
public sealed class JobCard : Border
{
    private const double FactHeight = 34;

    /// <param name="note">What else the user should know about this club.</param>
    /// <param name="buttons">The user's answers to this club.</param>
    public JobCard(Club club, bool isLarge, bool compact, string? note, params Button[] buttons)
    {
        var look = Looks.Club(club.ID);
        Classes.Add(isLarge ? "panel" : "raise");
        ClipToBounds = true;
        var row = Buttons(isLarge, buttons);
        int place = LeagueList.GetPlayedPosition(club.ID);
        string league = LeagueData.GetName(club.LeagueID);
        var facts = new StackPanel
        {
            Margin = new Thickness(16, 10, 16, 0),
            [DockPanel.DockProperty] = Dock.Bottom,
            Children =
            {
                new DockPanel
                {
                    Height = FactHeight,
                    HorizontalSpacing = 10,
                    Children =
                    {
                        new Picture(new FlagRecipe(CountryData.GetCode(club.AssociationID)), 24, 16)
                        {
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                        new TextBlock
                        {
                            Classes = { "bold", "name" },
                            Text =
                                place > 0
                                    ? Translation.GetText("place-in", ("Place", Helpers.GetOrdinalString(place, false)), ("League", league))
                                    : league,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                },
                Stars("team-strength", stars => Helpers.calculateStarRating(stars, club)),
                Stars("finances", stars => Helpers.calculateFiananceStarRating(stars, club.ID)),
            },
        };
        if (isLarge)
            facts.Children.Add(
                Fact(
                    "expected-position",
                    new TextBlock
                    {
                        Classes = { "bold" },
                        Text = ClubAmbition.GetExpectedLeagueObjective(club.League, club.PredictedLeaguePosition + 1),
                    }
                )
            );
        if (note != null)
            facts.Children.Add(
                new TextBlock
                {
                    Classes = { "wrap" },
                    Margin = new Thickness(0, 8, 0, 0),
                    Text = note,
                }.Id("Note")
            );
        Child = new DockPanel { Children = { row, facts, Ground(club, look, isLarge, compact) } };
    }

    /// <summary>The buttons at the bottom of a card, which share its width.</summary>
    public static Grid Buttons(bool isLarge, params Button[] buttons)
    {
        var row = new Grid
        {
            ColumnSpacing = 8,
            Margin = new Thickness(16, 12, 16, 16),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        foreach (var (column, button) in buttons.Index())
        {
            row.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            Grid.SetColumn(button, column);
            (button.Height, button.HorizontalAlignment) = (isLarge ? 52 : 40, HorizontalAlignment.Stretch);
            row.Children.Add(button);
        }
        return row;
    }

    private static Panel Ground(Club club, ClubLook look, bool isLarge, bool compact)
    {
        var colours = ClubPaint.Of(look);
        double badge = isLarge ? 96 : 60,
            margin = isLarge ? 24 : 16;
        return new Panel
        {
            ClipToBounds = true,
            Children =
            {
                PitchLines.OfCard(colours),
                new Picture { Recipe = BuildingRecipe.Of(GroundLook.Of(club.ID), look), Margin = new Thickness(0, badge + margin, 0, 0) },
                new DockPanel
                {
                    VerticalAlignment = VerticalAlignment.Top,
                    HorizontalSpacing = 12,
                    Margin = new Thickness(margin),
                    Children =
                    {
                        new Picture(new BadgeRecipe(look), badge),
                        new TextBlock
                        {
                            Classes =
                            {
                                !isLarge ? "heading"
                                : compact ? "title"
                                : "xl",
                                "wrap",
                            },
                            Text = club.Name,
                            Foreground = colours.On,
                            MaxLines = 2,
                            TextTrimming = Avalonia.Media.TextTrimming.CharacterEllipsis,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                },
            },
        };
    }

    internal static StackPanel Stars(TextKey key, Action<StarRow> fill)
    {
        var stars = new StarRow { Size = 16 };
        fill(stars);
        return Fact(key, stars);
    }

    /// <summary>A line of a card: a name and its value.</summary>
    public static StackPanel Fact(TextKey key, Control value)
    {
        value.VerticalAlignment = VerticalAlignment.Center;
        DockPanel.SetDock(value, Dock.Right);
        return new StackPanel
        {
            Children =
            {
                new Border
                {
                    Classes = { "rule" },
                    Background = Paint.Line,
                    Opacity = .5,
                },
                new Snug
                {
                    Height = FactHeight,
                    Child = new DockPanel
                    {
                        HorizontalSpacing = 10,
                        Children =
                        {
                            value,
                            new TextBlock
                            {
                                Classes = { "t2", "name" },
                                Text = Translation.GetText(key),
                                VerticalAlignment = VerticalAlignment.Center,
                            },
                        },
                    },
                },
            },
        };
    }
}
