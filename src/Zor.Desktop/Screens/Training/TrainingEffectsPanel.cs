using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>The effect of the chosen drills: fitness for all players, and further gains for those whom a drill is for.</summary>
public sealed class TrainingEffectsPanel : Grid
{
    /// <param name="before">The fitness that was shown before a drill was exchanged.</param>
    public TrainingEffectsPanel(bool compact, int before)
    {
        var manager = Game.GetInstance().g_trainingManager;
        RowDefinitions = new RowDefinitions("Auto,*");
        RowSpacing = compact ? 8 : 20;
        Fitness = manager.IsTrainingAvailable() ? manager.GetFitnessIncrease() : 0;
        var bar = new ProgressBar { Height = 8, maxAmount = TrainingManager.MostFitness };
        bar.ShowAtOnce(before);
        bar.targetAmount = Fitness;
        Children.Add(
            new StackPanel
            {
                Spacing = compact ? 6 : 10,
                Children =
                {
                    new DockPanel
                    {
                        HorizontalSpacing = 12,
                        Children =
                        {
                            new TextBlock
                            {
                                Classes = { compact ? "title" : "xl" },
                                Text = Fitness > 0 ? Cultures.More(Written.Percent(Fitness)) : Written.Percent(0),
                                [DockPanel.DockProperty] = Dock.Right,
                            },
                            new TextBlock
                            {
                                Classes = { "t2", "wrap" },
                                Text = Translation.GetText("fitness-boost"),
                                VerticalAlignment = VerticalAlignment.Bottom,
                                Margin = new Thickness(0, 0, 0, compact ? 4 : 8),
                            },
                        },
                    },
                    bar,
                },
            }.Id("Fitness")
        );
        var rows = new Avalonia.Controls.Primitives.UniformGrid { Columns = 1, [RowProperty] = 1 };
        int[] amounts = TrainingManager.GetIncreaseAmounts();
        foreach (var (index, drill) in Drills.Index())
            rows.Children.Add(Row(drill, amounts[index], compact));
        Children.Add(rows);
    }

    public int Fitness { get; }

    /// <summary>Whether a week without tactical drills takes from what earlier ones have brought.</summary>
    private static bool CanLoseChemistry =>
        Game.CurrentUserClubData!.squad.playerData.Exists(player => player.TeamCohesion is { TrainingAmount: > 0 });

    /// <summary>What the drills of one kind do this week, and by how much.</summary>
    private static (string Effect, string Gain) Tell(TrainingSession drill, int times)
    {
        if (times == 0)
            return (Translation.GetText(DrillLook.Of(drill).Who), Columns.Missing);
        if (!DrillLook.IsForFitness(drill))
            return (DrillLook.Effect(drill), Cultures.More(DrillLook.Percent(drill, times)));
        var manager = Game.GetInstance().g_trainingManager;
        return (
            manager.GetFitnessIncrease() < TrainingManager.MostFitness
                ? DrillLook.Effect(drill)
                : Translation.GetText("fitness-most", ("Percent", Written.Percent(TrainingManager.MostFitness))),
            Cultures.More(Written.Percent(manager.FitnessThanksTo(drill)))
        );
    }

    private static Border Row(TrainingSession drill, int times, bool compact)
    {
        var look = DrillLook.Of(drill);
        bool isLoss = drill == TrainingSession.TACTICAL && times == 0 && CanLoseChemistry;
        var (effect, gain) = isLoss
            ? (Translation.GetText("drill-chemistry-falls"), Cultures.Less(Written.Percent(100 * CohesionWeeklyDecrease)))
            : Tell(drill, times);
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = GetSessionName(drill) },
                new Snug
                {
                    Child = new TextBlock { Classes = { "small", "t3", "name" }, Text = effect },
                },
            },
        };
        var figure = new TextBlock
        {
            Classes = { gain == Columns.Missing ? "t3" : "heading" },
            Text = gain,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("Gain");
        figure.Classes.Set("neg", isLoss);
        var icon = new GameIcon
        {
            Icon = look.Icon,
            Size = compact ? 18 : 24,
            Foreground = times > 0 ? look.Colour : Paint.T3,
            VerticalAlignment = VerticalAlignment.Center,
        };
        return new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = new DockPanel { HorizontalSpacing = 14, Children = { icon, figure, words } },
        }.Id($"Effect{drill}");
    }
}
