using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The clubs that look for a manager, and the chosen one beside them.</summary>
public sealed class JobVacanciesScreen : Grid
{
    private readonly bool compact;
    private readonly Dictionary<short, VacancyRow> rows = [];
    private readonly StackPanel jobOfferParentPanel = new();
    private readonly Decorator details = new() { [ColumnProperty] = 1 };

    /// <param name="chosen">The club to show first, if it still has no manager.</param>
    public JobVacanciesScreen(bool compact, short chosen = 0)
    {
        this.compact = compact;
        // The club that has sacked the user has no manager either, but will not take him back.
        var clubs = Jobs.MayBeAsked
            ? Game.GetInstance()
                .g_ManagerController.HiringScheduler.ClubsLookingForManager.Where(search => search.IsOpenToUser)
                .Select(search => search.ClubID)
                .Except([Game.LastUserClub!.ClubID])
                .ToList()
            : [];
        if (clubs.Count == 0)
        {
            string advice = Jobs.MayBeAsked
                ? Translation.GetText("no-jobs-advice")
                : Translation.GetText("no-jobs-before", ("Date", TimeDateHelpers.Write(FirstDay, "d MMMM")));
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-jobs"), Advice = advice },
                }
            );
            return;
        }
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,440" : "*,640");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        foreach (short club in clubs)
        {
            var row = rows[club] = new VacancyRow(Game.clubData(club)!, Jobs.appliedClubs.Contains(club), compact);
            row.OnPress(() => UI.Current?.Look(() => Choose(club)));
            jobOfferParentPanel.Children.Add(row);
        }
        var strength = new TextBlock
        {
            Classes = { "caption" },
            Text = Translation.GetText("team-strength"),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var head = new DockPanel
        {
            Margin = new Thickness(16, 14, 16, 10),
            Children =
            {
                strength,
                new TextBlock { Classes = { "panelTitle", "name" }, Text = Translation.GetText("jobs") },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        Children.AddRange([
            new Border
            {
                Classes = { "panel" },
                Child = new DockPanel
                {
                    Children =
                    {
                        head,
                        new ScrollViewer { Content = jobOfferParentPanel },
                    },
                },
            },
            details,
        ]);
        Choose(clubs.Contains(chosen) ? chosen : clubs[0]);
    }

    private static JobApplicationManager Jobs => Game.GetInstance().jobApplicationManager;

    /// <summary>The first day on which the user may apply and clubs do not refuse him as a newcomer.</summary>
    private static DateTime FirstDay => TimeDateHelpers.Later(Jobs.applicationLimitDate.AddHours(1), ClubHiring.FirstDayForUser);

    private void Choose(short club)
    {
        foreach (var (id, row) in rows)
            row.IsChosen = id == club;
        bool hasApplied = Jobs.appliedClubs.Contains(club);
        var refusal = Game.GetInstance().g_ManagerController.HiringScheduler.GetClubHiring(club)?.RefusalOfUser;
        var apply = new Button
        {
            Classes = { "primary" },
            Content = Translation.GetText(hasApplied ? "applied" : "apply"),
            IsEnabled = !hasApplied,
        }.Id("ApplyBtn");
        apply.OnPress(() =>
            ModalController.Instance.ShowConfirmModal(
                Translation.GetText("confirm"),
                Translation.GetText("apply-job-confirm", ("Club Name", Club.GetName(club, false, true))),
                () => Apply(club),
                Translation.GetText("apply")
            )
        );
        var view = new Button { Content = Translation.GetText("view") }.Id("ViewBtn");
        view.OnPress(() => UI.Current?.OpenClub(club));
        details.Child = new JobCard(Game.clubData(club)!, isLarge: true, compact, Reason(refusal), apply, view);
    }

    /// <summary>Why a club does not want the user. Each can be asked only once, so he should know before.</summary>
    private static string? Reason(JobRefusal? refusal) =>
        refusal switch
        {
            JobRefusal.SmallName => Translation.GetText("job-wants-greater-name"),
            JobRefusal.GreatName => Translation.GetText("job-fears-great-name"),
            JobRefusal.Rivals => Translation.GetText("job-fears-supporters"),
            JobRefusal.JustStarted => Translation.GetText("job-leaves-newcomers"),
            _ => null,
        };

    private void Apply(short club)
    {
        ModalController.Instance.CloseModal();
        Jobs.ApplyForJob(club);
        int at = jobOfferParentPanel.Children.IndexOf(rows[club]);
        var row = new VacancyRow(Game.clubData(club)!, hasApplied: true, compact);
        row.OnPress(() => Choose(club));
        jobOfferParentPanel.Children[at] = rows[club] = row;
        Choose(club);
        UI.Current?.Frame.Refresh();
    }
}
