using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The season of a club, or of a national team with a negative id: a calendar by month, and a list of all matches that opens at the next
/// one.
/// </summary>
public sealed class ClubCalendar : Grid, ITurned
{
    private const int DaysOfWeek = 7,
        NumCells = 42;

    private readonly DateTime now;
    private readonly Action<int> turn = _ => { };
    private DateTime month;

    /// <param name="changed">Called when a friendly has been arranged or cancelled.</param>
    public ClubCalendar(int club, bool compact, Action changed)
    {
        now = month = Game.GetInstance().CurrentDate;
        short own = Game.GetCurrentUserClubID();
        var entries =
            club < 0 ? Game.GetInstance().g_season.Schedule.GetInternationalScheduleInfo(-club, includePastFixtures: true)
            : club == own ? CalendarScheduleSetup.LoadTeamScheduleWithPlaceholders(own, placeholdersForClubOnly: true)
            : Game.clubData((short)club)!.Schedule;
        var days = CalendarScheduleSetup.OnePerDay(entries, now).ConvertAll(entry => ScheduleLine.Of(entry, club));
        // The month also shows the rounds of cups in which the club does not play. No friendly can be arranged on those days.
        var taken =
            club == own
                ? CalendarScheduleSetup
                    .OnePerDay(CalendarScheduleSetup.LoadTeamScheduleWithPlaceholders(own, placeholdersForClubOnly: false), now)
                    .ConvertAll(entry => ScheduleLine.Of(entry, club))
                : days;
        if (days.Count == 0)
        {
            Children.Add(new EmptyNote { Title = Translation.GetText("no-more-fixtures") });
            return;
        }

        var list = new ScheduleList(days);
        int next = days.FindIndex(line => line.Entry.Fixture is not { IsPlayed: true });
        // The next match stands in the middle of the list, unless the user comes back to where he had scrolled.
        list.AttachedToVisualTree += (_, _) =>
            Avalonia.Threading.Dispatcher.UIThread.Post(() =>
            {
                if (list.Scroll?.Offset.Y == 0)
                    list.ScrollIntoView(Math.Min(days.Count - 1, (next < 0 ? days.Count : next) + 5));
            });
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText("season-of", ("Club", Looks.Club(club).Name)),
            Margin = new Thickness(16, 14, 16, 10),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var season = new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, list } },
            [ColumnProperty] = 1,
        };

        var cells = new Decorator();
        var name = new TextBlock
        {
            Classes = { "heading" },
            VerticalAlignment = VerticalAlignment.Center,
            TextAlignment = Avalonia.Media.TextAlignment.Center,
            Width = 190,
        };
        var head = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Children = { Step("ChevronLeft", "month-before", () => Turn(-1)), name, Step("ChevronRight", "month-after", () => Turn(1)) },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var calendar = new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(compact ? 8 : 12),
            Child = new DockPanel { Children = { head, cells } },
        };
        turn = Turn;
        Turn(0);
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,388" : "*,536");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        Children.AddRange([calendar, season]);

        void Turn(int step)
        {
            // The current month is always included, even if it lies before the first match or after the last one.
            month = Wrapped(
                month.AddMonths(step),
                now < days[0].Entry.Date ? now : days[0].Entry.Date,
                now > days[^1].Entry.Date ? now : days[^1].Entry.Date
            );
            name.Text = TimeDateHelpers.WriteHeading(month, "MMMM yyyy");
            cells.Child = Month(taken, compact, club == own ? changed : null);
        }
    }

    public int Turned
    {
        get => Number(month) - Number(now);
        set
        {
            if (value != Turned)
                turn(value - Turned);
        }
    }

    /// <summary>After the last month comes the first, and the other way round.</summary>
    public static DateTime Wrapped(DateTime month, DateTime first, DateTime last) =>
        Number(month) > Number(last) ? first
        : Number(month) < Number(first) ? last
        : month;

    private static int Number(DateTime date) => date.Year * 12 + date.Month;

    private DockPanel Month(List<ScheduleLine> days, bool compact, Action? changed)
    {
        var today = Game.GetInstance().CurrentDate.Date;
        var first = new DateTime(month.Year, month.Month, 1);
        var monday = first.AddDays(-(((int)first.DayOfWeek + DaysOfWeek - 1) % DaysOfWeek));
        var byDay = days.ToDictionary(line => line.Entry.Date.Date);
        var names = new UniformGrid
        {
            Rows = 1,
            Columns = DaysOfWeek,
            Height = 28,
            [DockPanel.DockProperty] = Dock.Top,
        };
        var cells = new UniformGrid { Columns = DaysOfWeek, Rows = NumCells / DaysOfWeek };
        for (int i = 0; i < NumCells; i++)
        {
            var day = monday.AddDays(i);
            if (i < DaysOfWeek)
                names.Children.Add(
                    new TextBlock
                    {
                        Classes = { "caption" },
                        Text = AppState.Culture.DateTimeFormat.GetDayName(day.DayOfWeek),
                        Margin = new Thickness(12, 0),
                        VerticalAlignment = VerticalAlignment.Center,
                    }
                );
            var cell = new CalendarCell(day, byDay.GetValueOrDefault(day), day.Month != month.Month, day == today, compact);
            if (changed != null)
                OfferFriendly(cell, day, byDay, changed);
            cells.Children.Add(cell);
        }
        return new DockPanel { Children = { names, cells } };
    }

    private static void OfferFriendly(CalendarCell cell, DateTime day, Dictionary<DateTime, ScheduleLine> days, Action changed)
    {
        // A user without a job cannot arrange friendlies for his old club.
        if (Game.CurrentUserClub == null)
            return;
        short own = Game.GetCurrentUserClubID();
        int country = Game.CurrentUserClubAssociationID;
        var today = Game.GetInstance().CurrentDate;
        if (days.TryGetValue(day, out var line))
        {
            if (line.Entry.Fixture is { competitiontype: (int)CompetitionType.Friendly } friendly && day > today.Date)
                cell.OfferCancel(() =>
                    ModalController.Instance.ShowConfirmModal(
                        Translation.GetText("cancel-friendly"),
                        Translation.GetText("are-you-sure"),
                        () =>
                        {
                            ModalController.Instance.CloseAllModals();
                            UserFriendlies.Cancel(friendly);
                            changed();
                        },
                        Translation.GetText("cancel-friendly"),
                        isDanger: true
                    )
                );
            return;
        }
        if (!UserFriendlies.IsOpen(day, today, Association.GetSeasonStartDate(country, Association.GetCurrentSeasonID(country))))
            return;
        var met = days
            .Values.Where(other => Math.Abs((other.Entry.Date - day).TotalDays) < NumCells / 2)
            .Select(other => other.Entry.OpponentID);
        cell.Offer(() =>
            ModalController.Instance.ShowClubPickerToSelectOpponent(
                UserFriendlies.Opponents(own, met),
                opponent =>
                {
                    ModalController.Instance.CloseAllModals();
                    if (UserFriendlies.Arrange(opponent, day))
                    {
                        AnalyticsController.LogEvent(
                            "arrangeFriendly",
                            ("opponentName", Game.clubData(opponent)?.Name),
                            (
                                "opponentLeague",
                                $"{CountryData.GetCode(Club.GetAssociationID(opponent))}_{LeagueData.GetName(Game.clubData(opponent)?.LeagueID ?? 0)}"
                            )
                        );
                        changed();
                    }
                    else
                        Helpers.ShowToast(Translation.GetText("opponent-unavailable-on-date"), ToastKind.Bad);
                }
            )
        );
    }

    private static Button Step(string icon, TextKey name, Action press)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon },
        };
        AutomationProperties.SetName(button, Translation.GetText(name));
        button.OnPress(() => UI.GetInstance().WhenFree(press));
        return button;
    }
}
