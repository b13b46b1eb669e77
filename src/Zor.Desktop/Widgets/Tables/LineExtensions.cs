using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Small tables of a panel, which are neither sorted nor scrolled: a grid that is filled line by line.</summary>
public static class LineExtensions
{
    extension(Grid table)
    {
        /// <summary>Adds a line. All of them share the height of the panel.</summary>
        /// <param name="right">The first column whose content stands at its right edge.</param>
        public void AddLine(int right, params Control?[] cells)
        {
            table.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            table.FillLine(table.RowDefinitions.Count - 1, right, cells);
        }

        /// <summary>Fills a line that the table has already.</summary>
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
