using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Starts the session of the week, or says when the next one is.</summary>
public sealed class TrainingStart : Decorator
{
    /// <param name="start">Done when there is something to train.</param>
    public TrainingStart(Action start)
    {
        var manager = Game.GetInstance().g_trainingManager;
        if (!manager.IsTrainingAvailable())
        {
            int days = (manager.LastSessionDate.AddDays(World.Training.DaysBetweenTraining) - Game.GetInstance().CurrentDate).Days;
            Child = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    new GameIcon { Icon = "CalendarClock", Size = 24, Foreground = Paint.T3, VerticalAlignment = VerticalAlignment.Center },
                    new TextBlock { Classes = { "t2", "wrap" }, Text = days == 1 ? Translation.GetText("one-day-until-next-training") : Translation.GetText("days-until-next-training", ("Days", days.ToString(AppState.Culture))), VerticalAlignment = VerticalAlignment.Center }.Id("NextTraining"),
                },
            };
            return;
        }
        var button = new Button { Classes = { "primary", "large" }, Content = Translation.GetText("start-training"), HorizontalAlignment = HorizontalAlignment.Stretch }.Id("StartTraining");
        button.OnPress(() =>
        {
            if (manager.HasDrills)
                start();
            else
                Helpers.ShowToast(Translation.GetText("select-training-drills"));
        });
        Child = button;
    }
}
