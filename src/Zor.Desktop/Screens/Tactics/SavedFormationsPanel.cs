using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The three places in which the user keeps a formation together with its instructions.</summary>
public sealed class SavedFormationsPanel : DockPanel
{
    /// <param name="changed">Called when a formation has been saved or loaded.</param>
    public SavedFormationsPanel(Action changed)
    {
        var head = new StackPanel
        {
            Margin = new Thickness(20, 14, 20, 10),
            Spacing = 4,
            [DockProperty] = Dock.Top,
            Children =
            {
                new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("saved-formations") },
                new TextBlock { Classes = { "small", "t2", "wrap" }, Text = Translation.GetText("saved-formations-advice") },
            },
        };
        var list = new StackPanel { Spacing = 12, Margin = new Thickness(16, 0, 16, 16) };
        int[] ids = CustomFormationController.CustomFormationIDs;
        int free = Array.Find(ids, id => KeptIn(id) == null);
        foreach (int id in ids)
            list.Children.Add(Slot(id, changed, isNext: id == free));
        Children.AddRange([head, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = list }]);
    }

    private static CustomFormation? KeptIn(int id) => Game.GetInstance().ManagedClubProfile.CustomFormations.GetValueOrDefault(id);

    /// <param name="isNext">Whether this is the first free slot, which explains what would be saved.</param>
    private static Border Slot(int id, Action changed, bool isNext)
    {
        var kept = KeptIn(id);
        var save = new Button { Classes = { "small" }, Content = Translation.GetText(kept == null ? "save-here" : "replace") }.Id(
            $"Save{id}"
        );
        save.OnPress(() =>
        {
            if (kept == null)
                Keep();
            else
                ModalController.Instance.ShowConfirmModal(
                    Translation.GetText("replace"),
                    Translation.GetText("replace-formation-text"),
                    () =>
                    {
                        ModalController.Instance.CloseModal();
                        Keep();
                    },
                    Translation.GetText("replace"),
                    isDanger: true
                );
        });
        var load = new Button
        {
            Classes = { "small" },
            Content = Translation.GetText("load"),
            IsVisible = kept != null,
        }.Id($"Load{id}");
        load.OnPress(() =>
        {
            CustomFormationController.LoadCustomFormation(id);
            changed();
        });
        var places = kept?.Formation ?? CustomFormationController.CurrentFormation;
        var facts = new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new TextBlock { Classes = { "sub", "name" }, Text = FormationData.Formations[id].Name },
            },
        };
        var buttons = new WrapPanel
        {
            ItemSpacing = 8,
            LineSpacing = 8,
            Margin = new Thickness(0, 6, 0, 0),
            Children = { load, save },
        };
        facts.Children.Add(buttons);
        var head = new DockPanel
        {
            HorizontalSpacing = 14,
            Children =
            {
                new FormationDots(places)
                {
                    Width = 120,
                    Height = 84,
                    OpacityMask = Paint.Faint(kept == null ? .3 : 1),
                    VerticalAlignment = VerticalAlignment.Top,
                },
                facts,
            },
        };
        var all = new StackPanel { Spacing = 8, Children = { head } };
        if (kept != null || isNext)
            foreach (var line in Summary(kept?.Instructions ?? TacticsController.Current.inst!))
            {
                line.Opacity = kept == null ? .7 : 1;
                all.Children.Add(line);
            }
        return new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            Padding = new Thickness(12),
            Child = all,
        };

        void Keep()
        {
            CustomFormationController.Keep(id);
            changed();
            UI.GetInstance().SaveCareer();
        }
    }

    /// <summary>Every instruction that comes with the formation.</summary>
    private static IEnumerable<TextBlock> Summary(ME.cInstructions inst)
    {
        return
        [
            Lines("general", Told(InstructionRow.General)),
            Lines("tactics-attack", Told(InstructionRow.Attack).Append(Switch("tactical-option-counter-attack", inst.counterattack))),
            Lines("tactics-defence", Told(InstructionRow.Defence).Append(Switch("tactical-option-sweeper-keeper", inst.sweeperKeeper))),
        ];

        IEnumerable<string> Told(IEnumerable<InstructionRow> rows) =>
            rows.Select(row => Line(row.Name, row.Titles.GetValueOrDefault(row.Option(inst).value, "")));

        static string Switch(TextKey name, bool isOn) => Line(name, isOn ? "on" : "off");

        static string Line(TextKey name, TextKey value) => Written.Named(Translation.GetText(name), Translation.GetText(value));

        static TextBlock Lines(TextKey title, IEnumerable<string> lines) =>
            new()
            {
                Classes = { "small", "t2", "wrap" },
                Inlines =
                [
                    new Run(Translation.GetText(title)) { FontWeight = FontWeight.Bold },
                    new Run("   " + string.Join("  ·  ", lines)),
                ],
            };
    }
}
