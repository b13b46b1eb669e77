using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club's bid in an auction: the club, the amount and the state of the bid.</summary>
public sealed class BidRow : Border
{
    /// <param name="end">What stands at the right: the state of the bid, or a button that takes it.</param>
    public BidRow(TransferBid bid, Control? end)
    {
        Height = 44;
        Padding = new Thickness(12, 0);
        CornerRadius = new CornerRadius(4);
        Classes.Add(bid.IsManagedClubBidFrom ? "wash" : "raise");
        var row = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto,Auto"), ColumnSpacing = 12 };
        row.Children.AddRange([
            new Picture(new BadgeRecipe(Looks.Club(bid.ClubBidFromId)), 26) { VerticalAlignment = VerticalAlignment.Center },
            new TextBlock
            {
                Classes = { "bold", "name" },
                Text = bid.ClubBidFromName,
                VerticalAlignment = VerticalAlignment.Center,
                [Grid.ColumnProperty] = 1,
            },
            new TextBlock
            {
                Classes = { "bold" },
                Text = bid.IsCancelled ? Translation.GetText("bid-withdrawn") : MonetaryHelpers.GetLongValueText(bid.Amount, true),
                VerticalAlignment = VerticalAlignment.Center,
                [Grid.ColumnProperty] = 2,
            }.Id("Amount"),
        ]);
        if (end != null)
        {
            end.VerticalAlignment = VerticalAlignment.Center;
            Grid.SetColumn(end, 3);
            row.Children.Add(end);
        }
        OpacityMask = Paint.Faint(bid.IsCancelled ? .6 : 1);
        Child = row;
    }

    /// <summary>A sign for a bid that has won or lost.</summary>
    public static GameIcon Mark(bool hasWon) =>
        new()
        {
            Icon = hasWon ? "CheckCircle" : "CloseCircleOutline",
            Size = 20,
            Foreground = hasWon ? Paint.Pos : Paint.Neg,
        };
}
