using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The page where the user chooses the countries of a new career and his club.</summary>
public sealed class ClubPickerScreen : Grid
{
    private readonly ClubChoice choice;
    private readonly bool compact;
    private readonly UniformGrid flags = new() { RowSpacing = 8, ColumnSpacing = 8 };
    private readonly UniformGrid clubs = new() { RowSpacing = 12, ColumnSpacing = 12 };
    private readonly TextBlock league = new TextBlock { Classes = { "title", "name" }, VerticalAlignment = VerticalAlignment.Center }.Id(
        "ClubPickerLeague"
    );
    private readonly TextBlock count = new() { Classes = { "t2" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly Button before,
        after;
    private readonly ClubPickerPanel panel;

    public ClubPickerScreen(ClubChoice choice, bool compact)
    {
        (this.choice, this.compact) = (choice, compact);
        Node.SetId(this, "ClubPicker");
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,436" : "*,656");
        before = Arrow("ChevronLeft", "previous", -1).Id("LeagueLeftBtn");
        after = Arrow("ChevronRight", "next", 1).Id("LeagueRightBtn");
        (clubs.RowSpacing, clubs.ColumnSpacing) = compact ? (8, 8) : (12, 12);

        var leagues = new DockPanel { Height = compact ? 32 : 40, Margin = new Thickness(0, compact ? 14 : 28, 0, compact ? 8 : 14) };
        DockPanel.SetDock(count, Dock.Right);
        leagues.Children.Add(count);
        leagues.Children.Add(
            new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 12,
                Children = { before, after, league },
            }
        );

        var head = Head();
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(flags, Dock.Top);
        DockPanel.SetDock(leagues, Dock.Top);
        Children.Add(
            new DockPanel
            {
                Margin = compact ? new Thickness(24, 16, 20, 16) : new Thickness(48, 32, 40, 40),
                Children = { head, flags, leagues, clubs },
            }
        );
        panel = new ClubPickerPanel(choice, compact) { [ColumnProperty] = 1 };
        Children.Add(panel);
        DrawFlags();
        // The arrow keys have already chosen the club that has the focus, so Enter starts with it.
        clubs.AddHandler(
            KeyDownEvent,
            (_, e) =>
            {
                if (e.Key != Key.Enter)
                    return;
                e.Handled = true;
                panel.TakeControl();
            },
            RoutingStrategies.Tunnel
        );
        Loaded += (_, _) =>
        {
            // While a dialog is open, it keeps the focus.
            if (!ModalController.Instance.IsModalDisplayed)
                ChosenBox?.Focus();
        };
    }

    private Button? ChosenBox => clubs.Children.OfType<Button>().FirstOrDefault(box => box.Tag == choice.Club);

    /// <summary>Loads the world, and shows the page.</summary>
    public static Task Open() => Open(tellsOfOldPack: true);

    private static async Task Open(bool tellsOfOldPack)
    {
        var choice = new ClubChoice();
        if (!await LoadWorld(Prepare, () => Open(tellsOfOldPack)))
            return;
        Stage.Current!.Back = LeaveCareer.ExitGame;
        Stage.Current.Page.Show(new StagePage(compact => new ClubPickerScreen(choice, compact)), from: 1);
        // The page takes the focus before the dialog opens, so that it gets it back afterwards.
        await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.Background);
        if (tellsOfOldPack && DataPackController.GetInstance().HasOldPack)
            ModalController.Instance.ShowConfirmModal(
                DataPackController.GetInstance().GetSelectedDataPackName(),
                Translation.GetText("data-pack-out-of-date", ("Data Pack", Translation.GetText("datapack"))),
                () =>
                {
                    ModalController.Instance.CloseModal();
                    DataPackModal.Open(() => _ = Core.Background.Watch(Open(tellsOfOldPack: false)));
                },
                Translation.GetText("choose-data-pack")
            );

        void Prepare()
        {
            ImageController.Instance.DeleteImageCacheDirectories();
            choice.SelectContinent(0);
            // Asking for one club's look prepares the badges of all clubs.
            Looks.Club(choice.Club.ID);
        }
    }

    /// <summary>Replaces the open world with a fresh one, as it is before a career.</summary>
    /// <param name="prepare">Called on the worker thread to prepare what the page needs.</param>
    /// <param name="begin">
    /// Begins the career, once the user has chosen another pack in place of one that has gone. Where none begins, the game's own names do.
    /// </param>
    /// <returns>False when it cannot be read; the user has been told.</returns>
    public static async Task<bool> LoadWorld(Action? prepare = null, Func<Task>? begin = null)
    {
        Shell.Current.ShowLoading(Translation.GetText("loading-world"));
        string? fault = null,
            packFault = null;
        await Core.Background.Run(() =>
        {
            try
            {
                WorldLoader.Load();
                if (DataPackController.GetInstance().ReloadNamePack() is { } lacking && begin != null)
                    packFault = lacking;
                prepare?.Invoke();
            }
            catch (WorldDataException damage)
            {
                Debug.LogException(damage);
                fault = damage.Message;
            }
            // The disk may be full, for instance.
            catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
            {
                Debug.LogException(refusal);
                fault = new DataFolderException(DataFolder.Root, refusal.Message, refusal).Message;
            }
        });
        Shell.Current.HideLoading();
        if (fault != null)
            ModalController.Instance.ShowConfirmModal(
                Translation.GetText("error"),
                fault,
                () => ModalController.Instance.CloseModal(),
                Translation.GetText("close"),
                hideCloseModalButtons: true
            );
        if (packFault != null)
        {
            // Without the names that the user has chosen, no career begins.
            ToastController.Instance.ShowToast(packFault, ToastKind.Bad);
            DataPackModal.Open(() => _ = Core.Background.Watch(begin!()));
        }
        return fault == null && packFault == null;
    }

    private Snug Head()
    {
        var back = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "ArrowLeft" },
        }.Id("BackBtn");
        AutomationProperties.SetName(back, Translation.GetText("back"));
        ToolTip.SetTip(back, Translation.GetText("back"));
        back.OnPress(LeaveCareer.ExitGame);
        var title = new TextBlock
        {
            Classes = { compact ? "title" : "xl", "name" },
            Text = Translation.GetText("pick-a-club"),
            VerticalAlignment = VerticalAlignment.Center,
        };
        var regions = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            Items =
            {
                new Tab { Content = Translation.GetText("continent-1") },
                new Tab { Content = Translation.GetText("americas") },
                new Tab { Content = Translation.GetText("asia-australia") },
            },
            SelectedIndex = choice.Region,
        };
        regions.SelectionChanged += (_, _) =>
        {
            choice.SelectContinent(Math.Max(0, regions.SelectedIndex));
            AnalyticsController.LogEvent("startChooseLeagues");
            DrawFlags();
        };
        var countries = new Button { Content = Pose.Marked("Menu", Translation.GetText("countries")) }.Id("LeagueSettings");
        countries.OnPress(() => LeaguePickerModal.Show(choice, DrawFlags));
        var right = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = compact ? 8 : 16,
            Children = { new ToolTipButton(() => TutorialController.ShowTutorial(Constants.CLUB_PICKER_SCREEN)), regions, countries },
        };
        DockPanel.SetDock(back, Dock.Left);
        DockPanel.SetDock(right, Dock.Right);
        return new Snug
        {
            Child = new DockPanel
            {
                Height = compact ? 40 : 48,
                Children =
                {
                    back,
                    right,
                    new SnugBlock { Child = title, Margin = new Thickness(16, 0) },
                },
            },
            Margin = new Thickness(0, 0, 0, compact ? 14 : 20),
        };
    }

    private void DrawFlags()
    {
        flags.Columns = 8;
        flags.Children.Clear();
        foreach (int id in choice.Countries)
        {
            var country = Game.countryData(id)!;
            var name = new TextBlock
            {
                Classes = { "name" },
                Text = compact ? CountryData.LettersOf(country.Code) : CountryData.GetName(id),
                VerticalAlignment = VerticalAlignment.Center,
            };
            var flag = new Picture(new FlagRecipe(country.Code), 24, 16)
            {
                VerticalAlignment = VerticalAlignment.Center,
                Margin = new Thickness(0, 0, 8, 0),
            };
            DockPanel.SetDock(flag, Dock.Left);
            var box = new Button
            {
                Classes = { "choice" },
                Height = compact ? 32 : 40,
                Padding = new Thickness(compact ? 9 : 11, 0),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                Tag = id,
                Content = new DockPanel
                {
                    Children =
                    {
                        flag,
                        new Snug { Child = name },
                    },
                },
            }.Id("CountryBox " + flags.Children.Count);
            AutomationProperties.SetName(box, CountryData.GetName(id));
            if (compact)
                ToolTip.SetTip(box, CountryData.GetName(id));
            box.OnPress(() =>
            {
                choice.SelectCountry(id);
                DrawLeagues();
            });
            flags.Children.Add(box);
        }
        DrawLeagues();
    }

    private void DrawLeagues()
    {
        foreach (var box in flags.Children.OfType<Button>())
            box.Classes.Set("chosen", (int)box.Tag! == choice.Country);
        league.Text = choice.League.Name;
        before.IsVisible = after.IsVisible = choice.Leagues.Count > 1;
        count.Text = Translation.GetText("count-clubs", ("Count", choice.Clubs.Count.ToString(AppState.Culture)));
        DrawClubs();
    }

    private void DrawClubs()
    {
        clubs.Columns =
            choice.Clubs.Count > 20 ? 6
            : choice.Clubs.Count > 12 ? 5
            : 4;
        clubs.Children.Clear();
        double rows = Math.Ceiling(choice.Clubs.Count / (double)clubs.Columns),
            size = compact
                ? rows > 4
                    ? 32
                    : 40
                : rows > 4
                    ? 54
                    : 76;
        foreach (var club in choice.Clubs)
        {
            var content = new StackPanel
            {
                Spacing = compact ? 2 : 8,
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new Picture(new BadgeRecipe(Looks.Club(club.ID)), size) { HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock
                    {
                        Classes = { "bold", "name" },
                        Text = club.Name,
                        Margin = new Thickness(6, 0),
                        HorizontalAlignment = HorizontalAlignment.Center,
                        TextAlignment = TextAlignment.Center,
                        TextWrapping = TextWrapping.Wrap,
                        MaxLines = 2,
                    },
                    new StarRow
                    {
                        Stars = ClubChoice.StarsOf(club),
                        Size = compact ? 12 : 14,
                        HorizontalAlignment = HorizontalAlignment.Center,
                    },
                },
            };
            var box = new Button
            {
                Classes = { "bare", "card", "pick" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Stretch,
                Tag = club,
                Content = content,
            }.Id("TeamBox" + clubs.Children.Count);
            AutomationProperties.SetName(box, club.Name);
            box.OnPress(Select);
            // The focus chooses a club, so that the arrow keys show each one.
            box.GotFocus += (_, _) => Select();
            clubs.Children.Add(box);

            void Select()
            {
                if (choice.Club == club)
                    return;
                choice.SelectTeam(club);
                SelectTeam();
            }
        }
        SelectTeam();
    }

    private void SelectTeam()
    {
        foreach (var box in clubs.Children.OfType<Button>())
        {
            bool isChosen = box.Tag == choice.Club;
            box.Classes.Set("chosen", isChosen);
            box.SetValue(BackgroundProperty, isChosen ? ClubPaint.Of(Looks.Club(choice.Club.ID)).Wash : Paint.Panel);
        }
        panel.Draw();
    }

    private Button Arrow(string icon, TextKey name, int step)
    {
        var button = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = icon, Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
        };
        AutomationProperties.SetName(button, Translation.GetText(name));
        ToolTip.SetTip(button, Translation.GetText(name));
        button.OnPress(() =>
        {
            choice.ChangeLeague(choice.LeagueIndex + step);
            DrawLeagues();
        });
        return button;
    }
}
