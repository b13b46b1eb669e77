using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's open tasks. Each row leads to the page where he can deal with it.</summary>
public sealed class TasklistPanel : Border
{
    private const int InSight = 6;

    public TasklistPanel(UI hub, IReadOnlyList<TasklistTask> tasks, bool compact)
    {
        Classes.Add("panel");
        Node.SetId(this, "Tasks");
        var list = new StackPanel();
        foreach (var task in tasks)
            list.Children.Add(Row(hub, task, compact));
        if (tasks.Count == 0)
            list.Children.Add(
                new SnugBlock
                {
                    Height = RowHeight(compact),
                    Margin = new Thickness(16, 0),
                    Child = new TextBlock
                    {
                        Classes = { "t2", "wrap" },
                        Text = Translation.GetText("tasks-complete"),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                }
            );
        var inbox = new Button
        {
            Classes = { "small" },
            Content = Translation.GetText("inbox"),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("InboxBtn");
        hub.Link(inbox, Constants.INBOX_SCREEN, MessageToShow()?.Id, hides: true);
        var head = new DockPanel
        {
            Height = HeadHeight(compact),
            Margin = new Thickness(16, 0, 8, 0),
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                inbox,
                new TextBlock
                {
                    Classes = { "panelTitle" },
                    Text =
                        Translation.GetText("overviewscreen-tasks")
                        + (tasks.Count > 0 ? $" ({tasks.Count.ToString(AppState.Culture)})" : ""),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        Child = new DockPanel
        {
            Children =
            {
                head,
                new ScrollViewer { Content = list },
            },
        };
    }

    /// <summary>The height for a number of tasks, some of which may need scrolling. Without tasks there is one line that says so.</summary>
    /// <param name="hasRoom">Whether the page is high enough to show one more.</param>
    public static double HeightOf(int tasks, bool hasRoom, bool compact) =>
        HeadHeight(compact) + Math.Clamp(tasks, 1, compact && !hasRoom ? InSight - 1 : InSight) * RowHeight(compact);

    private static double RowHeight(bool compact) => compact ? 48 : 68;

    private static double HeadHeight(bool compact) => compact ? 40 : 48;

    /// <summary>The oldest task of each kind that has a page.</summary>
    public static IReadOnlyList<TasklistTask> TasksToShow(ScreenRegistry registry) =>
        Game.GetInstance().App.g_taskListManager.Tasklist.Where(task => registry.Has(task.ScreenID)).DistinctBy(task => task.Type).ToList();

    /// <summary>What the page is to show: for a contract, the message of the player who waits for an offer.</summary>
    private static object? SubjectOf(TasklistTask task) =>
        task.Type == TaskType.ContractNegotiation
            ? Game.GetInstance()
                .CurrentManagedClub.messages.Find(message =>
                    message.TemplateID == MessageID.Transfer_Contract_Negotiations
                    && !Game.playerData(message.Player.PlayerId).IsOwnedByManagedClub
                )
                ?.Id
        : task.OptionalData == -1 ? null
        : task.OptionalData;

    /// <summary>The newest that nobody has read, else the newest.</summary>
    private static Message? MessageToShow()
    {
        var messages = Game.GetInstance().CurrentManagedClub.messages.OrderByDescending(message => message.Date).ToList();
        return messages.Find(message => !message.Read) ?? messages.FirstOrDefault();
    }

    /// <summary>
    /// The title of the message that brought the task, or a note that explains it. Club and country both have a board, so its note names
    /// whose.
    /// </summary>
    private static string NoteOf(TasklistTask task) =>
        TasklistManager.TypeHasInboxMessage(task.Type)
        && Game.GetInstance().CurrentManagedClub.messages.Find(message => message.Id == task.OptionalData) is { } message
            ? InboxRules.Plain(message.title)
        : task.ScreenID == Constants.BOARD_SCREEN ? Whose.OfClub(TasklistTask.GetTaskNote(task.Type))
        : TasklistTask.GetTaskNote(task.Type);

    private static Button Row(UI hub, TasklistTask task, bool compact)
    {
        var arrow = new GameIcon
        {
            Icon = "ChevronRight",
            Size = 16,
            Foreground = Paint.T3,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var icon = new GameIcon
        {
            Icon = TasklistTask.GetImagePath(task.Type),
            Size = compact ? 20 : 22,
            Foreground = Paint.Warn,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var words = Pose.Column(
            compact ? 0 : 2,
            Pose.Label(TasklistTask.GetTaskLabel(task.Type), "bold"),
            Pose.Label(NoteOf(task), "small", "t2")
        );
        var button = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Height = RowHeight(compact),
            Content = new Border
            {
                BorderBrush = Paint.Raise,
                BorderThickness = new Thickness(0, 1, 0, 0),
                Padding = new Thickness(16, 0),
                Child = new DockPanel
                {
                    HorizontalSpacing = 14,
                    Children =
                    {
                        arrow,
                        icon,
                        new SnugBlock { Child = words, VerticalAlignment = VerticalAlignment.Center },
                    },
                },
            },
        }.Id("Task" + task.Type);
        button.OnPress(() =>
        {
            // Several teams of the month may have piled up, the last one perhaps before the summer.
            var newest = Game.GetInstance().App.g_taskListManager.Tasklist.FindLast(other => other.Type == task.Type) ?? task;
            TasklistManager.Open(task);
            hub.ChangeScreen(task.ScreenID, SubjectOf(task), forceRedraw: true);
            if (task.Type == TaskType.TeamMonthAward)
                ModalController.Instance.ShowTeamOfMonth(
                    newest.StartDate.AddMonths(-1).Month,
                    Game.GetInstance().CurrentManagedLeagueId,
                    ""
                );
            else if (task.Type is TaskType.Goal50 or TaskType.NxGen)
                ModalController.Instance.ShowTop50Modal(task.Type == TaskType.Goal50 ? AwardType.Goal50 : AwardType.ZoZeU19);
        });
        return button;
    }
}
