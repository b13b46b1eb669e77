/*
 * Builds columns from two separate steps, one that makes the cell's control and one that writes a
 * row's value into it, and also a line of picture and name for use outside the columns.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Columns that several tables of the World page have in common.</summary>
public static class WorldColumns
{
    /// <summary>A column with a small picture.</summary>
    public static Column<T> Picture<T>(
        string id,
        double width,
        double height,
        Func<T, PictureRecipe?> recipe,
        int priority = 1,
        TextKey? heading = null
    ) =>
        Columns.Of<T, Picture>(
            id,
            heading ?? "",
            width,
            (cell, row) => cell.Recipe = recipe(row),
            priority,
            isFixed: true,
            make: () => new Picture { Width = width, Height = height }
        );

    /// <summary>
    /// The rating is read through the same function twice, once to fill the hexagon and once as the
    /// plain value of the row, so the two agree.
    /// </summary>
    public static Column<T> Rating<T>(Func<T, float> rating) =>
        Columns.Of<T, RatingHexagon>(
            "Rating",
            "Squad-Rating",
            48,
            (cell, row) => cell.Rating = rating(row),
            0,
            row => rating(row),
            make: () => new RatingHexagon { Size = 30 }
        );

    /// <summary>
    /// Changes the alignment of the picture it is given and puts it into the row, so the picture
    /// must not have a parent yet.
    /// </summary>
    public static StackPanel Line(Picture picture, string words)
    {
        picture.VerticalAlignment = VerticalAlignment.Center;
        var name = Pose.Text(words, "bold", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        return Pose.Row(12, picture, name);
    }
}
