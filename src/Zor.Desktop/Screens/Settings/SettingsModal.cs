using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The player's settings, and the ways out.</summary>
public class SettingsModal : Border
{
    private static readonly ModalRow Row = new("Modals/SettingsModal", Translation.Key("settings"));

    public static void Show() => ModalController.Instance.Show<SettingsModal>(Row).Init();

    /// <summary>What was chosen here shall not be lost when the machine fails an hour later.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Settings.Save();
    }

    private void Init()
    {
        Bind("Music", "music", Settings.ToggleMusic, SettingsToggles.DrawMusic);
        Bind("SFX", "sounds", Settings.ToggleSFX, SettingsToggles.DrawSFX);
        var motion = this.Node<Switch>("BottomPanel/LessMotion/Button");
        this.Node<TextBlock>("BottomPanel/LessMotion/Title").Text = Translation.GetText("less-motion");
        AutomationProperties.SetName(motion, Translation.GetText("less-motion"));
        motion.IsChecked = Comfort.LessMotion;
        motion.IsCheckedChanged += (_, _) => Comfort.LessMotion = motion.IsChecked == true;
        this.Node<TextBlock>("BottomPanel/TextSize/Title").Text = Translation.GetText("text-size");
        var sizes = this.Node<Tabs>("BottomPanel/TextSize/Sizes");
        foreach (int size in Comfort.TextSizes)
            sizes.Items.Add(new Tab { Content = $"{size}%", IsEnabled = Comfort.HasRoom(size) });
        sizes.SelectedIndex = Comfort.TextSizes.ToList().IndexOf(Comfort.TextSize);
        sizes.SelectionChanged += (_, _) => Comfort.TextSize = Comfort.TextSizes[Math.Max(0, sizes.SelectedIndex)];

        this.Node<TextBlock>("BottomPanel/GFX/Title").Text = Translation.GetText("menu-options-graphics");
        var levels = this.Node<Tabs>("BottomPanel/GFX/Levels");
        foreach (string level in SceneController.LevelNames)
            levels.Items.Add(new Tab { Content = level });
        levels.SelectedIndex = (int)SceneController.CurrentQualityLevel;
        levels.SelectionChanged += (_, _) => SceneController.SetQualityLevel((QualityLevel)Math.Max(0, levels.SelectedIndex));

        var name = this.Node<Button>("BottomPanel/UserName/Button");
        this.Node<TextBlock>("BottomPanel/UserName/Title").Text = Translation.GetText("change-name");
        ShowName();
        name.OnPress(() =>
            UserProfileCreateModal.Open(
                startGame: false,
                () =>
                {
                    ShowName();
                    PlayerProfileHelpers.Refresh();
                }
            )
        );
        // Who has no name yet is asked for it before his first career.
        this.Node("BottomPanel/UserName").IsVisible = UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName != "";

        BindPractice();

        var bug = this.Node<Button>("BottomPanel/Help/BugBtn");
        bug.Content = Translation.GetText("report-a-bug");
        bug.OnPress(BugReportModal.Show);
        var data = this.Node<Button>("BottomPanel/Help/DataBtn");
        data.Content = Translation.GetText("your-data");
        data.OnPress(UserDataModal.Show);

        var save = this.Node<Button>("BottomPanel/Panel/SaveBtn");
        save.Content = Translation.GetText("save");
        save.IsVisible = UI.Current != null && Save.SaveSlotLoaded;
        save.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            UI.GetInstance().SaveCareer();
        });
        var leave = this.Node<Button>("BottomPanel/Panel/LeaveBtn");
        leave.Content = Translation.GetText("leave-career");
        leave.IsVisible = UI.Current != null;
        leave.OnPress(LeaveCareer.Confirm);
        var exit = this.Node<Button>("BottomPanel/Panel/ExitBtn");
        exit.Content = Translation.GetText("exit");
        exit.OnPress(() => ModalController.Instance.ConfirmCloseApp());
    }

    /// <summary>Accounts are changed on the title page only.</summary>
    private void BindPractice()
    {
        var row = this.Node("BottomPanel/Practice");
        row.IsVisible = UI.Current == null && !Save.SaveSlotLoaded;
        row.Node<TextBlock>("Title").Text = Translation.GetText("practice-store");
        ToolTip.SetTip(row, Translation.GetText("practice-store-tip"));
        var practice = row.Node<Switch>("Button");
        AutomationProperties.SetName(practice, Translation.GetText("practice-store"));
        practice.IsChecked = PracticeMode.IsOn;
        practice.IsCheckedChanged += (_, _) =>
        {
            PracticeMode.Switch(practice.IsChecked == true);
            ModalController.Instance.CloseAllModals();
            Stage.Current?.Page.Show(new LandingPage());
        };
    }

    private void ShowName() =>
        this.Node<Button>("BottomPanel/UserName/Button").Content = UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName;

    [TextFamily("", "music", "sounds")]
    private void Bind(string part, string key, Action<Control> press, Action<Control> draw)
    {
        var row = this.Node("BottomPanel/" + part);
        row.Node<TextBlock>("Title").Text = Translation.GetText(key);
        draw(row);
        var button = row.Node<Switch>("Button");
        AutomationProperties.SetName(button, Translation.GetText(key));
        button.Click += (_, _) => press(row);
    }
}
