/*
 * Builds one panel per formation, ten to a row, once in the constructor; nothing is updated later.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>All formations that clubs play.</summary>
public sealed class FormationsView : UniformGrid
{
    public FormationsView()
    {
        Columns = 10;
        ColumnSpacing = RowSpacing = 12;
        // Formations without places are left out, as their diagram would be a bare pitch.
        foreach (var formation in FormationData.Formations.Where(formation => formation.PosData.Length > 0))
        {
            var name = new Snug { Child = Pose.Text(formation.Name, "small", "bold", "name") };
            // The name is docked at the top so that the diagram, the last child, fills the rest.
            DockPanel.SetDock(name, Dock.Top);
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Padding = new Thickness(10),
                    Child = new DockPanel { VerticalSpacing = 8, Children = { name, new FormationDiagram(formation) } },
                }
            );
        }
    }
}
