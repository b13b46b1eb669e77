using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// The page on which the user designs his own club. Each choice shows at once on the badge, the shirts and a player who wears them.
/// </summary>
public sealed class CreateClubScreen : Grid
{
    private readonly ClubDesign design;
    private readonly Action<ClubDesign> done;
    private readonly bool compact;
    private readonly FittingRoom room;
    private readonly FittingStage stage;
    private readonly DesignedClubPanel panel;

    // A field with the focus has a ring around it, which the edge of the list would cut off.
    private readonly Decorator content = new() { Margin = new Thickness(4) };
    private readonly Tabs tabs = new Tabs { Classes = { "segments" } }.Id("Steps");
    private readonly GoOnButton next;
    private KitKind worn;
    private ClubLook hung;

    /// <param name="done">Called when the user has finished and his club is valid.</param>
    public CreateClubScreen(ClubDesign design, bool compact, Action back, Action<ClubDesign> done)
    {
        (this.design, this.compact, this.done) = (design, compact, done);
        Node.SetId(this, "CreateClub");
        room = new FittingRoom(hung = Unlettered(design.Look));
        stage = new FittingStage(room, () => new Picture { Recipe = new KitManRecipe(design.Look, worn), Margin = new Thickness(24) })
        {
            [ColumnProperty] = 1,
        };
        panel = new DesignedClubPanel(design, compact);
        panel.Picked += kind =>
        {
            if (Step is CreateClubStep.HomeKit or CreateClubStep.AwayKit)
                tabs.SelectedIndex = (int)(kind == KitKind.Home ? CreateClubStep.HomeKit : CreateClubStep.AwayKit);
            else
                Wear(kind);
        };
        next = new GoOnButton(compact, Continue).Id("ConfirmBtn");
        ColumnDefinitions = new ColumnDefinitions(compact ? "436,*,300" : "600,*,440");
        Children.AddRange([Left(back), stage, new DockPanel { [ColumnProperty] = 2, Children = { next, panel } }]);
        tabs.SelectionChanged += (_, _) => OpenStep();
        OpenStep();
        room.Jump();
    }

    /// <summary>The club on the screen whose design the user has begun to change and not confirmed yet; null if there is none.</summary>
    public static ClubDesign? AtStake =>
        Stage.Current?.FindDescendantOfType<CreateClubScreen>()?.design is { HasBegun: true } design ? design : null;

    private CreateClubStep Step => (CreateClubStep)Math.Max(0, tabs.SelectedIndex);

    /// <summary>
    /// Whether this is the last step. A new club goes through all steps; of an existing one any part can be changed alone.
    /// </summary>
    private bool IsLast => !design.IsNew || tabs.SelectedIndex == tabs.ItemCount - 1;

    /// <summary>Loads the world, and lets the user found a club in it.</summary>
    public static async Task Open()
    {
        if (!await ClubPickerScreen.LoadWorld(ImageController.Instance.DeleteImageCacheDirectories, Open))
            return;
        var design = new ClubDesign(CreatedClubData.Begin(), isNew: true);
        Show(design, Leave, CareerBuild.Start);

        void Leave()
        {
            if (design.HasBegun)
                ModalController.Instance.ShowConfirmModal(
                    Translation.GetText("create-club-leave"),
                    Translation.GetText("create-club-leave-text"),
                    () =>
                    {
                        ModalController.Instance.CloseAllModals();
                        LeaveCareer.ExitGame();
                    },
                    Translation.GetText("create-club-leave-button"),
                    isDanger: true
                );
            else
                LeaveCareer.ExitGame();
        }
    }

    public static void Show(ClubDesign design, Action back, Action<ClubDesign> done)
    {
        var stage = Stage.Current!;
        stage.Page.Show(new StagePage(compact => new CreateClubScreen(design, compact, back, done)), from: 1);
        // Set last, because the previous page clears the way back when it closes.
        stage.Back = back;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        design.Changed += Follow;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        design.Changed -= Follow;
    }

    private Border Left(Action back)
    {
        var leave = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "ArrowLeft" },
            [DockPanel.DockProperty] = Dock.Left,
        }.Id("BackBtn");
        AutomationProperties.SetName(leave, Translation.GetText("back"));
        ToolTip.SetTip(leave, Translation.GetText("back"));
        leave.OnPress(back);
        foreach (var step in Enum.GetValues<CreateClubStep>())
            if (design.IsNew || step != CreateClubStep.League)
                tabs.Items.Add(new Tab { Content = NameOf(step) }.Id($"{step}"));
        tabs.SelectedIndex = (int)design.Step;
        tabs.HorizontalAlignment = HorizontalAlignment.Left;
        var head = new DockPanel
        {
            HorizontalSpacing = 16,
            Children =
            {
                leave,
                Pose.Label(Translation.GetText(design.IsNew ? "create-club-title" : "option-edit-club"), compact ? "title" : "xl"),
            },
        };
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(tabs, Dock.Top);
        return new Border
        {
            Background = Paint.OverScene,
            Padding = compact ? new Thickness(20, 16) : new Thickness(40, 32),
            Child = new DockPanel
            {
                VerticalSpacing = compact ? 14 : 28,
                Children =
                {
                    head,
                    tabs,
                    new ScrollViewer { Content = content, Margin = new Thickness(-4, 0) },
                },
            },
        };
    }

    private void OpenStep()
    {
        design.Step = Step;
        content.Child = Step switch
        {
            CreateClubStep.Badge => WithReadyMade(new BadgeStep(design, compact)),
            CreateClubStep.HomeKit => WithReadyMade(new KitStep(design, KitKind.Home, compact)),
            CreateClubStep.AwayKit => WithReadyMade(new KitStep(design, KitKind.Away, compact)),
            CreateClubStep.League => new LeagueStep(design, compact),
            _ => new NameStep(design, compact),
        };
        next.Text =
            !IsLast ? Translation.GetText("continue")
            : design.IsNew ? Translation.GetText("create-club-found")
            : Translation.GetText("create-club-keep");
        // A double click leads one step on, and never founds a club from the step before.
        next.Tag = Step;
        // The camera shows the chest, where the badge is.
        room.View = Step == CreateClubStep.Badge ? CreationCameraType.Torso : CreationCameraType.Default;
        worn = Step switch
        {
            CreateClubStep.HomeKit => KitKind.Home,
            CreateClubStep.AwayKit => KitKind.Away,
            _ => worn,
        };
        Dress(worn);
        Follow();
    }

    /// <summary>Adds a button to a step that leads to the ready-made badges and kits.</summary>
    private StackPanel WithReadyMade(StackPanel step)
    {
        var offers = Pose.Button(Translation.GetText("premium-kits"), () => WorldCupShopModal.Open(design, OpenStep), "outline")
            .Id("PremiumKits");
        offers.HorizontalAlignment = HorizontalAlignment.Left;
        step.Children.Add(offers);
        return step;
    }

    /// <summary>Goes to the next step, or finishes the club at the last one, unless something is wrong with it.</summary>
    private void Continue()
    {
        design.TidyNames();
        var club = design.Club;
        string? fault =
            IsLast || Step == CreateClubStep.AwayKit ? CreatedClubCheck.FindFault(club)
            : Step == CreateClubStep.Name
                ? CreatedClubCheck.FindNameFault(club.ClubName)
                    ?? CreatedClubCheck.FindNameFault(club.StadiumName)
                    ?? CreatedClubCheck.FindAbbreviationFault(club.ClubAbbrName)
            : null;
        if (fault != null)
            ToastController.Instance.ShowToast(fault, ToastKind.Bad);
        else if (IsLast)
            done(design);
        else
            tabs.SelectedIndex++;
    }

    private void Follow() => Wear(worn);

    private void Wear(KitKind kind)
    {
        var shirts = Unlettered(design.Look);
        // Remaking the shirts at every letter of the name would be slow; the name appears on the player's back with the next step.
        if (shirts != hung || kind != worn)
            Dress(kind);
        if (shirts != hung)
            room.Furnish(hung = shirts);
        worn = kind;
        panel.Draw(kind);
        stage.Refresh();
    }

    private void Dress(KitKind kind)
    {
        var look = design.Look;
        room.Dress(
            new Footballer(new ManSheet(Outfit.Of(look, kind), new FaceRecipe(11), 9, look.Own!.Badge.Lettering?.Text ?? ""), isNear: true)
        );
    }

    private static ClubLook Unlettered(ClubLook look) =>
        look with
        {
            Name = "",
            Own = look.Own! with { Badge = look.Own.Badge with { Lettering = look.Own.Badge.Lettering!.Value with { Text = "" } } },
        };

    [TextFamily("create-club-step-", "name", "badge", "homekit", "awaykit", "league")]
    private static string NameOf(CreateClubStep step) => Translation.GetText("create-club-step-" + step.ToString().ToLowerInvariant());
}
