using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The three places in which the user keeps a formation together with its instructions.</summary>
public sealed class SavedFormationsPanel : DockPanel
{
    /// <param name="changed">Something was kept or brought back.</param>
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
        foreach (int id in CustomFormationController.CustomFormationIDs)
            list.Children.Add(Slot(id, changed));
        Children.AddRange([head, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = list }]);
    }

    private static Border Slot(int id, Action changed)
    {
        var kept = Game.GetInstance().ManagedClubProfile.CustomFormations.GetValueOrDefault(id);
        var save = new Button { Classes = { "small" }, Content = Translation.GetText(kept == null ? "save-here" : "replace") }.Id(
            $"Save{id}"
        );
        save.OnPress(() =>
        {
            CustomFormationController.Keep(id);
            changed();
            if (Save.SaveSlotLoaded)
                _ = Core.Background.Watch(UI.GetInstance().Work(Save.SaveData, Translation.GetText("saving-please-wait")));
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
        var inst = kept?.Instructions ?? TacticsController.Current.inst!;
        var places = kept?.Formation ?? CustomFormationController.CurrentFormation;
        string[] words =
        [
            .. InstructionRow
                .General.Take(3)
                .Concat(InstructionRow.Defence.Take(1))
                .Select(row =>
                    $"{Translation.GetText(row.Name)}: {Translation.GetText(row.Titles.GetValueOrDefault(row.Option(inst).value, ""))}"
                ),
        ];
        var facts = new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new TextBlock { Classes = { "sub", "name" }, Text = FormationData.Formations[id].Name },
            },
        };
        if (kept != null)
            facts.Children.AddRange(words.Select(word => new TextBlock { Classes = { "small", "t2", "name" }, Text = word }));
        var buttons = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Margin = new Thickness(0, 6, 0, 0),
            Children = { load, save },
        };
        facts.Children.Add(buttons);
        return new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            Padding = new Thickness(12),
            Child = new DockPanel
            {
                HorizontalSpacing = 14,
                Children =
                {
                    new FormationDots(places)
                    {
                        Width = 120,
                        Height = 84,
                        Opacity = kept == null ? .3 : 1,
                        VerticalAlignment = VerticalAlignment.Top,
                    },
                    facts,
                },
            },
        };
    }
}
