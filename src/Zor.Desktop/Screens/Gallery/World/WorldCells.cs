/*
 * Makes the texts and pictures for table cells, with numbers written in the app's culture and
 * pictures drawn from a recipe or loaded by type and id.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The small pictures and words in the World page's tables.</summary>
public static class WorldCells
{
    public static TextBlock Name(string text) => Pose.Text(text, "name", "bold");

    public static TextBlock Second(string text) => Pose.Text(text, "name", "t2");

    public static TextBlock Number(int number) => Pose.Text(number.ToString("N0", AppState.Culture));

    public static Picture Picture(PictureRecipe recipe, double width, double height) => new() { Recipe = recipe, Width = width, Height = height };

    /// <summary>The picture of a record: its own, or the one that the data pack brings.</summary>
    public static Picture Image(ImageType type, int id, double width, double height)
    {
        var picture = new Picture { Width = width, Height = height };
        // The controller is given the control to fill, and that same control is returned, so
        // nothing has to be passed back from the loading.
        ImageController.Instance.LoadImage(id, picture, type);
        return picture;
    }

    public static Picture Badge(Club club, double size = 24) => Image(ImageType.Club, club.ID, size, size);

    public static Picture Shirt(Club club, KitKind kind) => Picture(new KitRecipe(Looks.Club(club.ID), kind), 26, 26);

    /// <summary>
    /// The width is one and a half times the height, so the default of 14 gives a flag of 21 by 14.
    /// </summary>
    public static Picture Flag(string code, double height = 14) => Picture(new FlagRecipe(code), height * 1.5, height);

    /// <summary>
    /// An int selects this overload, which turns the country's id into a code for the one above and
    /// adds the nationality as a tooltip.
    /// </summary>
    public static Control Flag(int country)
    {
        var flag = Flag(CountryData.GetCode(country));
        ToolTip.SetTip(flag, CountryData.GetNationality(country));
        return flag;
    }
}
