using Avalonia;

namespace Zor.Desktop;

/// <summary>Creates a career for developers, plays it up to the date of the plan, and opens its calendar.</summary>
/// <param name="club">The name or id of a club, which also decides the country. Empty for the club of the plan.</param>
public sealed class CareerStart(CareerPlan plan, string club = "") : LoadingPage
{
    private CareerPlan plan = plan;
    private DateTime from;

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Only this worker thread may use the world until the career is ready.
        _ = Core.Background.Run(Build);
    }

    protected override void ShowDate(DateTime date)
    {
        if (from != DateTime.MinValue)
            ShowStep(TimeDateHelpers.Write(date, "ddd d MMM yyyy"), (float)((date - from) / (plan.End - from)));
    }

    private void Build()
    {
        string? fault;
        try
        {
            var game = WorldLoader.Load();
            if (club != "" && Club.Find(club) is { } chosen)
                plan = plan with { Club = chosen.ID, Country = CountryData.GetCode(chosen.AssociationID) };
            fault = club != "" && plan.Club == 0 ? $"There is no club {club}." : plan.FindFault();
            if (fault == null)
            {
                using var run = new CareerRun(game, plan);
                from = game.CurrentDate;
                run.To(plan.End);
                if (run.Findings.Count > 0)
                    Helpers.ShowToast($"{run.Findings.Count} findings, the first: {run.Findings[0]}", ToastKind.Bad);
            }
        }
        catch (WorldDataException damage)
        {
            fault = damage.Message;
        }
        Shell.Current.Post(() => Finish(fault));
    }

    private void Finish(string? fault)
    {
        if (fault == null)
            OpenCareer.Show().ChangeScreen(Constants.SCHEDULE_DEBUG_SCREEN);
        else
            Refuse(fault);
    }
}
