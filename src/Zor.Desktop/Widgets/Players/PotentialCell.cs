using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How a player's rating will develop: two ratings while he improves, otherwise an arrow.</summary>
public class PotentialCell : Panel
{
    private readonly GameIcon arrow = new GameIcon { Size = 20 }.Id("DeclineArrow");
    private readonly Panel decline;

    /// <summary>Only made when the row first shows a player who improves, since most rows never do.</summary>
    private RatingPair? pair;

    public PotentialCell()
    {
        decline = new Panel { HorizontalAlignment = HorizontalAlignment.Center, Children = { arrow } }.Id("Decline");
        Children.Add(decline);
    }

    public void Show(RatingTrend trend, (float Lower, float Higher)? potential)
    {
        bool rises = trend == RatingTrend.Rising && potential != null;
        pair?.IsVisible = rises;
        decline.IsVisible = !rises;
        if (rises)
        {
            if (pair == null)
            {
                pair = new RatingPair
                {
                    IsPlain = true,
                    Size = 24,
                    HorizontalAlignment = HorizontalAlignment.Center,
                };
                Children.Add(pair);
            }
            (pair.OldRating, pair.NewRating) = potential!.Value;
        }
        arrow.Icon = Bands.MoraleArrow(
            trend switch
            {
                RatingTrend.Rising => 13,
                RatingTrend.Falling => 12,
                _ => 14,
            }
        );
        arrow.Foreground = trend switch
        {
            RatingTrend.Rising => Paint.Pos,
            RatingTrend.Falling => Paint.Neg,
            _ => Paint.T3,
        };
    }
}
