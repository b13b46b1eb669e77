using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Fills a grid line by line, for small tables in panels that are neither sorted nor scrolled.</summary>
public static class LineExtensions
{
    extension(Grid table)
    {
        /// <summary>Adds a line. All lines share the height of the panel equally.</summary>
        /// <param name="right">The first column whose content is aligned at the right.</param>
        public void AddLine(int right, params Control?[] cells)
        {
            table.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            table.FillLine(table.RowDefinitions.Count - 1, right, cells);
        }

        /// <summary>Fills a line that the table already has.</summary>
        public void FillLine(int row, int right, params Control?[] cells)
        {
            foreach (var (column, cell) in cells.Index())
            {
                if (cell == null)
                    continue;
                cell.VerticalAlignment = VerticalAlignment.Center;
                if (column >= right)
                    cell.HorizontalAlignment = HorizontalAlignment.Right;
                Grid.SetRow(cell, row);
                Grid.SetColumn(cell, column);
                table.Children.Add(cell);
            }
        }
    }
}
