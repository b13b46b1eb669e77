using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Starts the session of the week, or says when the next one is.</summary>
public sealed class TrainingStart : Decorator
{
    /// <param name="start">Starts the session.</param>
    /// <param name="isNext">Whether the page is about this button. On other pages only Continue is highlighted.</param>
    public TrainingStart(Action start, bool isNext = true)
    {
        var manager = Game.GetInstance().g_trainingManager;
        if (!manager.IsTrainingAvailable())
        {
            Child = new StackPanel { Spacing = 12, Children = { Wait(manager) } };
            ((StackPanel)Child).Children.Add(WeeklyTraining.HasFreeSession ? Free(start) : Extra(manager.TrainingCreditCost, start));
            return;
        }
        var button = new Button
        {
            Classes = { "large" },
            Content = Translation.GetText("start-training"),
            HorizontalAlignment = HorizontalAlignment.Stretch,
        }.Id("StartTraining");
        button.Classes.Set("primary", isNext);
        button.OnPress(() =>
        {
            // The button is still there while the drills run.
            if (!manager.IsTrainingAvailable())
                return;
            if (manager.HasDrills)
                start();
            else
                Helpers.ShowToast(Translation.GetText("select-training-drills"));
        });
        Child =
            isNext && WeeklyTraining.WaitsForUser
                ? new StackPanel { Spacing = 12, Children = { Note(Translation.GetText("training-day")), button } }
                : button;
    }

    private static DockPanel Wait(TrainingManager manager)
    {
        int days = (manager.LastSessionDate.AddDays(World.Training.DaysBetweenTraining) - Game.GetInstance().CurrentDate).Days;
        return Note(
            days == 1
                ? Translation.GetText("one-day-until-next-training")
                : Translation.GetText("days-until-next-training", ("Days", days.ToString(AppState.Culture)))
        );
    }

    private static DockPanel Note(string text) =>
        new()
        {
            HorizontalSpacing = 12,
            Children =
            {
                new GameIcon
                {
                    Icon = "CalendarClock",
                    Size = 24,
                    Foreground = Paint.T3,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = text,
                    VerticalAlignment = VerticalAlignment.Center,
                }.Id("NextTraining"),
            },
        };

    private static Button Free(Action start)
    {
        var button = new Button { Content = Translation.GetText("free-session"), HorizontalAlignment = HorizontalAlignment.Stretch }.Id(
            "FreeSession"
        );
        button.OnPress(() => WeeklyTraining.TakeFreeSession(start));
        return button;
    }

    /// <summary>Buys another session before the next one is due. It needs no drills.</summary>
    private static Button Extra(int cost, Action start)
    {
        var button = new Button
        {
            Content = Translation.GetText("run-training-again", ("Credits", cost.ToString(AppState.Culture))),
            HorizontalAlignment = HorizontalAlignment.Stretch,
        }.Id("CreditBtn");
        button.OnPress(() =>
            ShopPurchase.Ask(
                Translation.GetText("train-again-question"),
                cost,
                () => WeeklyTraining.BuySession(start),
                Translation.GetText("train-again-effect")
            )
        );
        return button;
    }
}
