using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The invitation to a pre-season competition: the ground, the dates, the other clubs and the money.</summary>
public sealed class PreSeasonCard : Border
{
    private const double BoardHeight = 36;

    public PreSeasonCard(PreSeasonCompetition offer, Button join)
    {
        Classes.Add("raise");
        ClipToBounds = true;
        (join.Height, join.HorizontalAlignment, join.Margin) = (40, HorizontalAlignment.Stretch, new Thickness(16, 4, 16, 16));
        DockPanel.SetDock(join, Dock.Bottom);
        string days =
            $"{TimeDateHelpers.FormatDayAndMonth(offer.startDateTime)} – {TimeDateHelpers.FormatDayAndMonth(offer.finalMatchDateTime)}";
        var facts = new StackPanel
        {
            Spacing = 2,
            Margin = new Thickness(16, 10, 16, 8),
            [DockPanel.DockProperty] = Dock.Bottom,
            Children =
            {
                new TextBlock { Classes = { "heading" }, Text = MonetaryHelpers.GetValueTextPrecise(offer.rewardMoneyPrize, true) },
                new TextBlock
                {
                    Classes = { "small", "t2", "name" },
                    Text = Translation.GetText(offer.IsTour ? "paid-on-joining" : "for-the-winner"),
                },
                new TextBlock
                {
                    Classes = { "bold" },
                    Text = days,
                    Margin = new Thickness(0, 8, 0, 0),
                },
                Guests(offer),
            },
        };
        Child = new DockPanel { Children = { join, facts, Ground(offer) } };
    }

    /// <summary>The club that owns the ground, even if it does not take part.</summary>
    private static Club? HostOf(PreSeasonCompetition offer) =>
        Game.GetInstance().g_ClubData.Values.FirstOrDefault(club => club.StadiumDataID == offer.hostTeamStadium);

    /// <summary>The country's flag, and the ground.</summary>
    public static DockPanel Place(PreSeasonCompetition offer, Avalonia.Media.IBrush colour) =>
        new()
        {
            HorizontalSpacing = 8,
            Children =
            {
                new Picture(new FlagRecipe(CountryData.GetCode(offer.hostCountry)), 21, 14)
                {
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "small", "name" },
                    Text = Written.List([StadiumData.GetName(offer.hostTeamStadium), CountryData.GetName(offer.hostCountry)]),
                    Foreground = colour,
                },
            },
        };

    private static Panel Ground(PreSeasonCompetition offer)
    {
        var look = HostOf(offer) is { } host ? Looks.Club(host.ID) : ClubLook.None;
        var colours = ClubPaint.Of(look);
        var name = new TextBlock
        {
            Classes = { "heading", "name" },
            Text = offer.competitionName,
            Foreground = colours.On,
        };
        var ground = new Panel
        {
            ClipToBounds = true,
            Children =
            {
                PitchLines.OfCard(colours),
                new Picture
                {
                    Recipe = BuildingRecipe.Of(GroundLook.OfStadium(offer.hostTeamStadium), look),
                    Margin = new Thickness(0, 64, 0, offer.isPremium ? BoardHeight : 0),
                },
                new StackPanel
                {
                    Margin = new Thickness(16, 12),
                    Spacing = 2,
                    VerticalAlignment = VerticalAlignment.Top,
                    Children = { name, Place(offer, colours.On) },
                },
            },
        };
        if (offer.isPremium)
            ground.Children.Add(Board(offer.SponsorName));
        return ground;
    }

    /// <summary>The sponsor's board along the whole side of the ground.</summary>
    private static Picture Board(string sponsor)
    {
        var board = new Picture
        {
            Recipe = new SponsorRecipe(sponsor),
            Height = BoardHeight,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        AutomationProperties.SetName(board, sponsor);
        return board;
    }

    private static UniformGrid Guests(PreSeasonCompetition offer)
    {
        var row = new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = 6,
            Margin = new Thickness(0, 6, 0, 0),
        };
        foreach (short club in offer.tournamentTeamsList)
        {
            var badge = new Picture(new BadgeRecipe(Looks.Club(club)), 36);
            var name = new TextBlock
            {
                Classes = { "caption", "wrap" },
                Text = Club.GetMediumName(club),
                TextAlignment = Avalonia.Media.TextAlignment.Center,
            };
            row.Children.Add(
                new StackPanel
                {
                    Spacing = 4,
                    Children =
                    {
                        badge,
                        new SnugName { Child = name },
                    },
                }
            );
        }
        return row;
    }
}
