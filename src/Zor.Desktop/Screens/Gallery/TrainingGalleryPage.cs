namespace Zor.Desktop;

/// <summary>The drills of the week: after the session, and before the next.</summary>
public sealed class TrainingGalleryPage() : CareerPage("Training", Constants.TRAINING_DRILLS_SCREEN, 240)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("a week to plan", PlanWeek)];

    private static void PlanWeek()
    {
        var manager = Game.GetInstance().g_trainingManager;
        manager.LastSessionDate = Game.GetInstance().CurrentDate.AddDays(-World.Training.DaysBetweenTraining);
        // That is the tactical one, without which the page says what is lost.
        manager.RemoveSession(2);
        UI.GetInstance().RedrawPage();
    }
}
