using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Where a player is heading, and how he would get on with the user's squad.</summary>
public sealed class ScoutOutlook : StackPanel
{
    /// <param name="found">Null where the scouts only know that he is no boy any more.</param>
    public ScoutOutlook(PlayerData player, ScoutSearchPlayer? found, bool compact)
    {
        Spacing = compact ? 8 : 12;
        var (icon, colour, key) = PlayerViews.TrendOf(player) switch
        {
            RatingTrend.Rising => ("developing", Paint.Pos, Translation.Key("development-improving")),
            RatingTrend.Falling => ("decline", Paint.Neg, Translation.Key("development-declining")),
            _ => ("nochange", Paint.T2, Translation.Key("development-peak")),
        };
        var growth = Line(icon, colour, Translation.GetText(key, ("Player Name", player.ShortName)));
        if (player.RatingState == PlayerRatingState.INCREASING && found != null)
            growth.Children.Insert(0, new RatingPair { OldRating = found.lowerPotential, NewRating = found.higherPotential, Size = compact ? 34 : 40, VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Right }.Id("Potential"));
        var (mood, tone, fit) = RGYBCodeHelpers.GetCodeCompatibility(Game.CurrentUserClubData!.RGYBCode, player.RGYBCode) switch
        {
            RGYBCompatibility.High => ("EmoticonHappyOutline", Paint.Pos, Translation.Key("high-squad-chemistry-2")),
            RGYBCompatibility.Medium => ("EmoticonNeutralOutline", Paint.Warn, Translation.Key("medium-squad-chemistry-2")),
            _ => ("EmoticonSadOutline", Paint.Neg, Translation.Key("low-squad-chemistry-2")),
        };
        Children.AddRange([growth, Line(mood, tone, Translation.GetText(fit, ("Player Name", player.ShortName), ("Club Name", Club.GetName(Game.GetCurrentUserClubID(), false, false))))]);
    }

    private static DockPanel Line(string icon, Avalonia.Media.IBrush colour, string text) => new()
    {
        HorizontalSpacing = 12,
        Children =
        {
            new GameIcon { Icon = icon, Size = 22, Foreground = colour, VerticalAlignment = VerticalAlignment.Center },
            new TextBlock { Classes = { "t2", "wrap" }, Text = text, VerticalAlignment = VerticalAlignment.Center },
        },
    };
}
