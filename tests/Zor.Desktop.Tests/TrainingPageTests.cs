using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using static Zor.World.Training;

namespace Zor.Desktop.Tests;

public sealed class TrainingPageTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void ContinueSaysWhatBecomesOfTheWeeksTraining()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var manager = game.g_trainingManager;
        manager.AddSession(TrainingSession.PHYSICAL, 0);
        do game.CurrentDate = game.LastHourWorked = game.CurrentDate.Date.AddDays(1).AddHours(World.Training.HourOfDay);
        while (!manager.IsTrainingDay);
        Assert.Equal("Plan the training", hub.ContinueState.Next);

        window.Continue(hub);
        Assert.Equal((Constants.TRAINING_DRILLS_SCREEN, "Start training"), (hub.g_currentscreen, hub.ContinueState.Next));

        window.Test.Pass(1);
        ((Button)hub.Frame.FindShown("StartTraining")!).Press();
        window.Test.Settle();
        Assert.NotEqual("Start training", ((ContinueButton)hub.Frame.FindShown("ContinueBtn")!).Next);
    }

    [AvaloniaFact]
    public void TheUserPlansTheWeekTrainsOnceAndReadsTheReport()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var manager = game.g_trainingManager;
        hub.ChangeScreen(Constants.TRAINING_SCREEN);
        window.Test.Settle();
        Assert.Equal(Constants.TRAINING_DRILLS_SCREEN, hub.g_currentscreen);

        // Without a drill the training does not start.
        Press("TrainingWeek/StartTraining");
        Assert.Empty(manager.PlayerChanges);
        window.Test.Pass(5);

        Assert.Equal("−1%", Chemistry());
        Click("PHYSICAL");
        Click("Slot4");
        Click("TACTICAL");
        Assert.StartsWith("+", Chemistry());
        Assert.Equal([TrainingSession.PHYSICAL, TrainingSession.AVAILABLE, TrainingSession.TACTICAL], manager.Sessions.Take(3));
        Click("Slot2");
        Assert.Equal((TrainingSession.AVAILABLE, 1), (manager.Sessions[0], manager.SessionCount));

        Press("TrainingWeek/StartTraining");
        window.Test.Pass(1);
        // The button still has the focus while the drills run.
        Press("TrainingWeek/StartTraining");
        Assert.Equal(Constants.TRAINING_DRILLS_SCREEN, hub.g_currentscreen);
        Click("InputBlocker");
        Assert.Equal((Constants.TRAINING_REPORTS_SCREEN, game.CurrentDate), (hub.g_currentscreen, manager.LastSessionDate));
        Assert.Null(hub.Frame.FindShown("StartTraining"));
        // The page counts up what each player has learned.
        double before = Learned();
        window.Test.Pass(2);
        Assert.True(Learned() > before);

        // Coming back to the page does not train the players again.
        hub.BackButton();
        window.Test.Pass(10);
        Assert.Single(manager.PlayerChanges);

        // One more session has been paid for, and is held even if the user is already on another page.
        hub.ChangeScreen(Constants.TRAINING_DRILLS_SCREEN, new TrainingOrder(), forceRedraw: true);
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        window.Test.Pass(1);
        Assert.Equal(2, manager.PlayerChanges.Count);

        // A double click in the report begins one session, although the page that it opens has the same button.
        manager.LastSessionDate = game.CurrentDate.AddDays(-DaysBetweenTraining);
        hub.ChangeScreen(Constants.TRAINING_REPORTS_SCREEN);
        Press("StartTraining");
        Press("TrainingWeek/StartTraining");
        window.Test.Pass(1);
        Assert.Equal(3, manager.PlayerChanges.Count);

        // At the hour of the session the page says what Continue does.
        game.CurrentDate = game.CurrentDate.Date.AddHours(HourOfDay);
        manager.LastSessionDate = game.CurrentDate.AddDays(-DaysBetweenTraining);
        hub.ChangeScreen(Constants.TRAINING_DRILLS_SCREEN, forceRedraw: true);
        window.Test.Pass(1);
        Assert.Equal(Translation.GetText("training-day"), ((TextBlock)hub.Frame.FindShown("TrainingWeek/NextTraining")!).Text);

        string Chemistry() => ((TextBlock)hub.Frame.FindShown("EffectTACTICAL/Gain")!).Text!;

        double Learned() =>
            hub
                .Frame.GetVisualDescendants()
                .OfType<ProgressCell>()
                .Sum(cell => double.Parse(cell.Node<TextBlock>("Value").Text!, AppState.Culture));

        void Press(string id)
        {
            hub.Frame.Node<Button>(id).Press();
            window.Test.Settle();
        }

        void Click(string id)
        {
            window.Test.Settle();
            window.Test.Click(hub.Frame.FindShown(id)!);
        }
    }
}
