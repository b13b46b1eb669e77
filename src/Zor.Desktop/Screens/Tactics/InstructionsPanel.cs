using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>How the side plays: a picture of it, the set-piece takers, every instruction, and ready-made ways to play.</summary>
public sealed class InstructionsPanel : DockPanel
{
    // csharpier-ignore
    private static readonly (TacticsInstructionRole Role, TextKey Name, TextKey Side)[] Takers =
    [
        (TacticsInstructionRole.CAPTAIN, "inst-captain", ""),
        (TacticsInstructionRole.PEN_TAKER, "inst-penaltytaker", ""),
        (TacticsInstructionRole.FK_LEFT, "inst-deadballtaker", "left-side"),
        (TacticsInstructionRole.FK_RIGHT, "inst-deadballtaker", "right-side"),
        (TacticsInstructionRole.CORNER_LEFT, "inst-cornertaker", "left-side"),
        (TacticsInstructionRole.CORNER_RIGHT, "inst-cornertaker", "right-side"),
    ];

    private readonly InstructionPitch pitch = new InstructionPitch().Id("InstructionPitch");

    // The pitch is not mirrored in Arabic, so the help button must not be either.
    private readonly Panel picture = new() { FlowDirection = FlowDirection.LeftToRight };
    private readonly ToolTipButton help = new(() => TutorialController.ShowTutorial(Constants.TACTICS_INSTRUCTIONS_SCREEN))
    {
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
    };
    private readonly Tabs tabs = new Tabs().Id("InstructionTabs");
    private readonly Decorator content = new();
    private bool compact;

    public InstructionsPanel()
    {
        foreach (TextKey key in new TextKey[] { "takers", "general", "tactics-attack", "tactics-defence", "presets" })
            tabs.Items.Add(new Tab { Content = Translation.GetText(key) });
        Tab = InstructionTab.Presets;
        tabs.SelectionChanged += (_, _) =>
        {
            ShowTab();
            Turned?.Invoke(Tab);
        };
        SetDock(picture, Dock.Top);
        picture.Children.AddRange([pitch, help]);
        Children.AddRange([picture, new Snug { Child = tabs, [DockProperty] = Dock.Top }, content]);
    }

    public event Action<InstructionTab>? Turned;

    /// <summary>The open tab.</summary>
    public InstructionTab Tab
    {
        get => (InstructionTab)tabs.SelectedIndex;
        set => tabs.SelectedIndex = (int)value;
    }

    private static cInstructions Instructions => TacticsController.Current.inst!;

    /// <summary>Sets the shirts that the players in the picture wear in a match.</summary>
    public void Wear((IBrush Fill, IBrush On) shirts, (IBrush Fill, IBrush On) keeper) =>
        (pitch.Shirts, pitch.KeeperShirt) = (shirts, keeper);

    public void Draw(bool compact)
    {
        this.compact = compact;
        pitch.Height = compact ? 150 : 268;
        // The help button is in the penalty area beside the keeper, where it covers no player and no line.
        help.Margin = new Thickness(0, compact ? 34 : 72, 0, 0);
        picture.Margin = new Thickness(compact ? 12 : 20, compact ? 12 : 20, compact ? 12 : 20, 4);
        tabs.Margin = new Thickness(compact ? 4 : 6, 0, 0, 0);
        foreach (var tab in tabs.Items.OfType<Tab>())
            tab.Padding = new Thickness(compact ? 7 : 14, 0);
        pitch.Show();
        ShowTab();
    }

    /// <summary>Makes a change that was proposed to the user, and opens the tab where he finds it.</summary>
    public void ShowChange(Action change)
    {
        var before = Values();
        change();
        if (Values().Zip(before).ToList().FindIndex(tab => !tab.First.SequenceEqual(tab.Second)) is >= 0 and var changed)
            Tab = InstructionTab.General + changed;

        static List<List<byte>> Values() =>
            [
                .. new[] { InstructionRow.General, InstructionRow.Attack, InstructionRow.Defence }.Select(tab =>
                    tab.Select(row => row.Option(Instructions).value).ToList()
                ),
            ];
    }

    private void ShowTab()
    {
        pitch.Tab = Tab;
        content.Child = Tab switch
        {
            InstructionTab.Takers => Rows([.. Takers.Select(Taker)]),
            InstructionTab.General => Rows([.. InstructionRow.General.Select(Steps)]),
            InstructionTab.Attack => Rows([
                .. InstructionRow.Attack.Select(Steps),
                Switch(
                    "tactical-option-counter-attack",
                    InstructionType.CounterAttack,
                    Instructions.counterattack,
                    isOn => Instructions.counterattack = isOn
                ),
            ]),
            InstructionTab.Defence => Rows([
                .. InstructionRow.Defence.Select(Steps),
                Switch(
                    "tactical-option-sweeper-keeper",
                    InstructionType.SweeperKeeper,
                    Instructions.sweeperKeeper,
                    isOn => Instructions.sweeperKeeper = isOn
                ),
            ]),
            _ => Presets(),
        };
    }

    /// <summary>The rows share the height, so that the panel is full in windows of any size.</summary>
    private Control Rows(Control[] rows)
    {
        var grid = new Grid
        {
            Margin = new Thickness(compact ? 12 : 20, compact ? 4 : 8),
            RowDefinitions = new RowDefinitions(string.Join(',', rows.Select(_ => "*"))),
        };
        foreach (var (index, row) in rows.Index())
        {
            row.VerticalAlignment = VerticalAlignment.Center;
            Grid.SetRow(row, index);
            grid.Children.Add(row);
            if (index > 0)
                grid.Children.Add(
                    new Border
                    {
                        Height = 1,
                        Background = Paint.Raise,
                        VerticalAlignment = VerticalAlignment.Top,
                        [Grid.RowProperty] = index,
                    }
                );
        }
        return grid;
    }

    private StepBar Steps(InstructionRow row)
    {
        var option = row.Option(Instructions);
        var values = row.Titles.Keys.ToList();
        return new StepBar(
            Translation.GetText(row.Name),
            [.. row.Titles.Values.Select(title => Translation.GetText(title))],
            Math.Max(0, values.IndexOf(option.value)),
            chosen =>
            {
                option.value = values[chosen];
                NoteChange();
            },
            beside: new InfoTooltip(row.Type, Translation.GetText(row.Name))
        );
    }

    private DockPanel Switch(TextKey key, InstructionType type, bool isOn, Action<bool> set)
    {
        string name = Translation.GetText(key);
        var choice = new Switch { IsChecked = isOn, [DockProperty] = Dock.Right };
        AutomationProperties.SetName(choice, name);
        choice.IsCheckedChanged += (_, _) =>
        {
            set(choice.IsChecked == true);
            NoteChange();
        };
        return new DockPanel
        {
            Children =
            {
                choice,
                Pose.Row(
                    4,
                    new TextBlock
                    {
                        Classes = { "t2", "name" },
                        Text = name,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new InfoTooltip(type, name)
                ),
            },
        };
    }

    /// <summary>A row that chooses the player for a duty. Anybody can be captain, but the goalkeeper takes no set pieces.</summary>
    private DockPanel Taker((TacticsInstructionRole Role, TextKey Name, TextKey Side) duty)
    {
        int[] lineUp = TacticsController.Current.lineUp;
        int first = duty.Role == TacticsInstructionRole.CAPTAIN ? 0 : 1;
        List<int> places =
        [
            .. Enumerable.Range(first, LineUp.Starters - first).Where(place => !TacticsController.IsSentOff(lineUp[place])),
        ];
        string name = Translation.GetText(duty.Name) + (duty.Side == "" ? "" : $" ({Translation.GetText(duty.Side)})");
        var men = places.Select(place => new ChoiceView(
            $"{Game.playerData(lineUp[place]).GetSurname(true)}  {TacticsController.GetDutyRating(duty.Role, place)}"
        ));
        int taker = TacticsController.GetPlayerInstructionIndex(duty.Role);
        var box = new ChoiceBox(
            name,
            men,
            places.IndexOf(taker),
            chosen =>
            {
                TacticsController.AssignInstructionRole(duty.Role, places[chosen]);
                pitch.Show();
            }
        )
        {
            Width = compact ? 176 : 232,
            [DockProperty] = Dock.Right,
        };
        if (TacticsController.IsSentOff(lineUp[taker]))
            box.ShowLabel(Translation.GetText("match-sent-off", ("Player", Game.playerData(lineUp[taker]).GetSurname(true))));
        return new DockPanel
        {
            HorizontalSpacing = 8,
            Children =
            {
                box,
                new Snug
                {
                    Child = new TextBlock { Classes = { "t2", "name" }, Text = name },
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }

    private ScrollViewer Presets()
    {
        var list = new StackPanel { Spacing = 8, Margin = new Thickness(compact ? 12 : 20, 12) };
        var presets = TacticsPresetController.InitPresetInstructions(TacticsController.OwnWay);
        var played = presets.FirstOrDefault(preset => preset.IsIn(Instructions));
        foreach (var preset in presets)
        {
            var words = new StackPanel
            {
                Spacing = 2,
                Margin = new Thickness(12, 8),
                Children =
                {
                    new TextBlock { Classes = { "bold" }, Text = Translation.GetText(preset.PresetNameKey) },
                    new TextBlock
                    {
                        Classes = { "small", "t2", "wrap" },
                        FontWeight = FontWeight.Normal,
                        Text = Translation.GetText(preset.PresetDescKey),
                    },
                },
            };
            var button = new Button
            {
                Classes = { "card", "pick" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                Height = double.NaN,
                Padding = default,
                Background = Paint.Raise,
                Content = words,
            }.Id(preset.PresetNameKey.Name);
            AutomationProperties.SetName(button, Translation.GetText(preset.PresetNameKey));
            button.Classes.Set("chosen", preset == played);
            button.OnPress(() =>
            {
                // Keeps the user's own instructions before the first preset replaces them.
                if (TacticsController.OwnWay == Instructions)
                    TacticsController.KeepOwnWay();
                preset.Change(Instructions);
                // In a match, the side is told at once. If it cannot do so with the other changes, this one waits to be confirmed with them.
                if (TacticsController.MatchTactics is { } match && match.Submit())
                    match.Reset();
                pitch.Show();
                ShowTab();
            });
            list.Children.Add(button);
        }
        return new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = list };
    }

    private void NoteChange()
    {
        TacticsController.KeepOwnWay();
        pitch.Show();
    }
}
