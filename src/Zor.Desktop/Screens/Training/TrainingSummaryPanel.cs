using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The last session in figures, and whether the training ground has room for the squad.</summary>
public sealed class TrainingSummaryPanel : StackPanel
{
    public TrainingSummaryPanel(bool compact)
    {
        var game = Game.GetInstance();
        var summary = game.g_trainingManager.LastReportSummary;
        int squad = Game.CurrentUserClubData!.squad.Count;
        int room = Facilities.GetValueForNonStarUpgrade(
            FacilitiesConstants.TRAINING_CAPACITY,
            Facilities.GetFacilityLevel(Facility.Training)
        );
        Spacing = compact ? 4 : 10;
        Children.Add(new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("training-summary") });
        Children.Add(
            new TitleValueList
            {
                RowHeight = compact ? 27 : 46,
                Facts =
                [
                    Count("improving-players", summary.ImprovedPlayersAmount, Paint.Pos, "improving-players-desc"),
                    Count("peak-players", summary.PlayersAtPeakAmount, Paint.Chalk, "peak-players-desc"),
                    Count("past-peak-players", summary.PlayersPastPeakAmount, Paint.Neg, "past-peak-players-desc"),
                    Count("injured-players", summary.InjuredPlayers, Paint.Neg),
                    new(
                        Translation.GetText("fitness-boost"),
                        summary.FitnessIncrease > 0 ? Cultures.More(Written.Percent(summary.FitnessIncrease)) : Columns.Missing,
                        summary.FitnessIncrease > 0 ? Paint.Pos : Paint.T3
                    ),
                    new(
                        Translation.GetText("training-capacity"),
                        string.Create(AppState.Culture, $"{squad}/{room}"),
                        squad > room ? Paint.Neg : Paint.Chalk
                    ),
                ],
            }
        );
        if (squad > room)
            Children.Add(
                new TextBlock
                {
                    Classes = { "small", "warn", "wrap" },
                    Text = Translation.GetText(
                        "training-over-capacity-penalty-desc",
                        ("x", Written.Percent(World.Training.GetCapacityDecrease(), "0.##"))
                    ),
                }.Id("OverCapacity")
            );
    }

    private static Fact Count(TextKey key, int players, Avalonia.Media.IBrush colour, TextKey? tip = null) =>
        new(
            Translation.GetText(key),
            players > 0 ? players.ToString(AppState.Culture) : Columns.Missing,
            players > 0 ? colour : Paint.T3,
            Tip: tip == null ? null : Translation.GetText(tip)
        );
}
