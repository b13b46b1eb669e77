using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>In the first seasons of a club of the user's own: what its investor has paid, what he wants for it, and how much time is left.</summary>
public sealed class InvestorView : Border
{
    public InvestorView(InvestorObjective investor, bool compact)
    {
        Classes.AddRange(["panel", "padded"]);
        if (investor.Objective is not { } objective)
        {
            Child = new EmptyNote { Title = Translation.GetText("no-investor") };
            return;
        }
        var logo = new Picture(PackagedPictures.Find(investor.InvestorImage), compact ? 140 : 260)
        {
            VerticalAlignment = VerticalAlignment.Center,
        };
        var name = Pose.Text(investor.InvestorName, compact ? "xl" : "display", "clubOn", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        var head = new Border
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        Ground = Paint.Club,
                        Stripes = 14,
                        StripeStrength = .05,
                        LineStrength = .2,
                        Box = 0,
                    },
                    new DockPanel
                    {
                        Margin = new Thickness(compact ? 24 : 48, 0),
                        HorizontalSpacing = 32,
                        Children = { logo, name },
                    },
                },
            },
        };
        var terms = new TitleValueList
        {
            RowHeight = compact ? 44 : 64,
            [Grid.ColumnProperty] = 1,
            Facts =
            [
                new(Translation.GetText("initial-invest"), MonetaryHelpers.GetValueText(investor.InitialInvestment, false)),
                new(Translation.GetText("duration"), Translation.GetText("one-season")),
                new(Translation.GetText("reward"), MonetaryHelpers.GetValueText(investor.CompletionReward, false), Paint.Gold),
                new(Translation.GetText("time-remaining-word"), Counted.TimeLeft(Season.DaysTilSeasonEnd)),
            ],
        };
        var progress = new DockPanel
        {
            Children =
            {
                new TextBlock
                {
                    Classes = { "bold" },
                    Text = objective.GetCurrentAmountDisplayText(),
                    [DockPanel.DockProperty] = Dock.Right,
                },
                Pose.Text(Translation.GetText("cac-investor-currentprogress"), "t2"),
            },
        };
        var wish = Pose.Column(
            12,
            Pose.Text(objective.GetTitle(), compact ? "heading" : "title", "wrap"),
            progress,
            new ProgressBar
            {
                maxAmount = 100,
                targetAmount = objective.GetPercentageCompletion(),
                Fill = Paint.ClubLine,
                Height = 8,
            }
        );
        var deal = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = 48,
            Children = { wish, terms },
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        Child = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap * 2, Children = { deal, head } };
    }
}
