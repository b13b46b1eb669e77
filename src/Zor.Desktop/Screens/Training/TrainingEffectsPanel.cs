using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>The effect of the chosen drills: fitness for all players, and further gains for those whom a drill is for.</summary>
public sealed class TrainingEffectsPanel : Grid
{
    private const float MostFitness = 10;

    /// <param name="before">The fitness that was shown before a drill was exchanged.</param>
    public TrainingEffectsPanel(bool compact, int before)
    {
        var manager = Game.GetInstance().g_trainingManager;
        RowDefinitions = new RowDefinitions("Auto,*");
        RowSpacing = compact ? 8 : 20;
        Fitness = manager.GetFitnessIncrease();
        var bar = new ProgressBar { Height = 8, maxAmount = MostFitness };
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
                                Text = Cultures.More(Written.Percent(Fitness)),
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

    private static string Worth(TrainingSession drill, int times) =>
        DrillLook.IsForFitness(drill)
            ? Written.Percent(Game.GetInstance().g_trainingManager.FitnessOf(drill))
            : DrillLook.Percent(drill, times);

    private static Border Row(TrainingSession drill, int times, bool compact)
    {
        var look = DrillLook.Of(drill);
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = GetSessionName(drill) },
            },
        };
        if (!compact)
            words.Children.Add(new TextBlock { Classes = { "small", "t3", "name" }, Text = Translation.GetText(look.Who) });
        return new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = 14,
                Children =
                {
                    new GameIcon
                    {
                        Icon = look.Icon,
                        Size = compact ? 18 : 24,
                        Foreground = times > 0 ? look.Colour : Paint.T3,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new TextBlock
                    {
                        Classes = { times > 0 ? "heading" : "t3" },
                        Text = times > 0 ? Cultures.More(Worth(drill, times)) : Columns.Missing,
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    words,
                },
            },
        }.Id($"Effect{drill}");
    }
}
