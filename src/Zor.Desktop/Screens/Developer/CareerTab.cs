using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Lets the career run on by itself, and decides how matches end.</summary>
public sealed class CareerTab : DeveloperTab
{
    private static readonly (string Name, int Days, int Months)[] steps =
    [
        ("1 day", 1, 0),
        ("3 days", 3, 0),
        ("1 week", 7, 0),
        ("2 weeks", 14, 0),
        ("1 month", 0, 1),
        ("3 months", 0, 3),
        ("6 months", 0, 6),
        ("1 year", 0, 12),
    ];

    public override string Name => "Career";

    public override Control Draw()
    {
        var date = new TextBox { Text = Write(Game.CurrentDate.AddDays(1)), Width = 140 };
        int checkpoint = 0;
        var christmas = Pose.Text("Christmas is no time for a run.", "t2").Id("Mentalist");
        date.TextChanged += (_, _) => christmas.IsVisible = IsChristmas(date.Text);
        christmas.IsVisible = IsChristmas(date.Text);
        var buttons = new WrapPanel { ItemSpacing = 8, LineSpacing = 8 };
        buttons.Children.AddRange(
            steps.Select(step => Pose.Button(step.Name, () => date.Text = Write(Add(date.Text, step.Days, step.Months))))
        );
        if (Game.CurrentUserClubData?.GetLastLeagueFixtureDate() is { Year: > 1 } last)
            buttons.Children.Add(Pose.Button($"To the last league match, {Write(last)}", () => date.Text = Write(last.AddDays(1))));
        return Page(
            [
                Pose.Box(
                    "Let the days run",
                    Line(date, Do("Run up to this day", () => Run(date.Text, checkpoint))),
                    christmas,
                    buttons,
                    new StepBar("Save on the way", ["never", "weekly", "monthly", "seasonally"], 0, chosen => checkpoint = chosen),
                    Pose.Text(
                        "The user's matches are drawn quickly, his side picks itself, and nobody is asked anything. Escape stops the days.",
                        "t2",
                        "wrap"
                    )
                ),
            ],
            [
                Pose.Box(
                    "Results of the user",
                    new StepBar(
                        "Every match ends",
                        ["as played", "won", "lost", "drawn"],
                        (int)Game.debugForceResults,
                        chosen =>
                        {
                            Game.IsChangedByDeveloper = true;
                            Game.debugForceResults = (Game.DebugForceResults)chosen;
                        }
                    ),
                    new StepBar(
                        "The side",
                        ["is the user's", "picks itself"],
                        App.debugAutoPickTeam ? 1 : 0,
                        chosen => App.debugAutoPickTeam = chosen == 1
                    ),
                    new StepBar(
                        "His matches",
                        ["are decided at once", "are watched"],
                        (int)(World.Game.LastUserClub?.MatchdayType ?? MatchdayType.Full3D),
                        chosen => World.Game.LastUserClub?.MatchdayType = (MatchdayType)chosen
                    )
                ),
                Manager(),
                Pose.Box(
                    "Save",
                    Do("Save now", () => InSlot(() => Hub.SaveCareer())),
                    Do("Calendar of all matches", () => Hub.ChangeScreen(Constants.SCHEDULE_DEBUG_SCREEN))
                ),
            ]
        );
    }

    private static Border Manager()
    {
        var profile = UserManagerProfileData.UserManagerProfile;
        var level = Number($"{profile.ManagerLevel}");
        return Pose.Box(
            "Manager",
            Line(
                level,
                Change(
                    "Set his level",
                    () =>
                    {
                        profile.ManagerLevel = Math.Clamp(Read(level), 0, UserManagerProfileController.MaxManagerLevels);
                        Say("Manager level set", ToastKind.Good);
                    }
                )
            ),
            Line(
                Do("Choose his type", () => ManagerSelectModal.Open(() => Hub.RedrawPage())),
                Do("Rewards of the month", DailyLoginModal.Open)
            ),
            Credits()
        );
    }

    private static StackPanel Credits()
    {
        var amount = Number("100");
        return Line(
            amount,
            Do(
                "Add credits",
                () =>
                {
                    CustomerDataController.AddCredits(Read(amount), "developer");
                    CustomerDataController.SaveUserManagerProfile();
                    Say("Credits added", ToastKind.Good);
                }
            )
        );
    }

    private static void Run(string? text, int checkpoint)
    {
        if (!DateTime.TryParse(text, CultureInfo.InvariantCulture, out var target) || target <= Game.CurrentDate)
        {
            Say("Invalid date pal", ToastKind.Bad);
            return;
        }
        if (checkpoint == 0)
            Run(null);
        else
            InSlot(() => Run(new SaveCheckpoints(Game, (CheckpointType)(checkpoint - 1), Save.CurrentSlot).DoSaveCheckpoints));

        void Run(Action? continued)
        {
            Game.IsChangedByDeveloper = true;
            _ = Background.Watch(Hub.Work(() => new ContinueRun(Game) { Continued = continued }.To(target), $"Up to {text}"));
        }
    }

    /// <summary>
    /// Runs an action that needs a save slot. A career that was started from the command line has none, so the developer chooses one first.
    /// </summary>
    private static void InSlot(Action action)
    {
        if (Save.SaveSlotLoaded)
            action();
        else
            SaveLoadScreen.ShowNew(
                slot =>
                {
                    Save.CurrentSlot = slot;
                    Save.ResetSlot(slot);
                    action();
                },
                Game.IsCreateClubSave
            );
    }

    private static bool IsChristmas(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) && date is { Month: 12, Day: >= 23 and <= 27 };

    private static DateTime Add(string? text, int days, int months) =>
        (DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : Game.CurrentDate).AddDays(days).AddMonths(months);

    private static string Write(DateTime date) => date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
