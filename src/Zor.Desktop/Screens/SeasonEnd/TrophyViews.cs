namespace Zor.Desktop;

/// <summary>Names and pictures of trophies, with the ribbons of those who have won them.</summary>
public static class TrophyViews
{
    public static string NameOf(Trophy trophy) => Helpers.GetTitleName((int)TypeOf(trophy), trophy.CompID);

    public static PictureRecipe? PictureOf(Trophy trophy, ClubLook? winner) => PictureOf(TypeOf(trophy), trophy.CompID, winner);

    public static PictureRecipe? PictureOf(CompetitionType type, int competition, ClubLook? winner) =>
        TrophyImageController.GetTrophySprite(competition, type) is TrophyRecipe trophy && winner != null
            ? trophy with
            {
                Ribbon1 = winner.Colour1,
                Ribbon2 = winner.Colour2,
            }
            : TrophyImageController.GetTrophySprite(competition, type);

    /// <summary>
    /// The colour of the ribbons on a trophy that stands on the winner's own colour: his other colour, or white if that is too similar.
    /// </summary>
    public static ClubLook OnOwnColour(ClubLook winner)
    {
        var ground = ClubTheme.Of(winner).Fill;
        string ribbon = new[] { winner.Colour1, winner.Colour2 }.MaxBy(colour => Shade.Distance(Shade.Of(colour), ground))!;
        if (Shade.Distance(Shade.Of(ribbon), ground) < ClubTheme.Alike)
            ribbon = Shade.Chalk.ToString();
        return winner with { Colour1 = ribbon, Colour2 = ribbon };
    }

    public static CompetitionType TypeOf(Trophy trophy) =>
        trophy.Type switch
        {
            Trophy.TrophyType.League => CompetitionType.League,
            Trophy.TrophyType.Cup => CompetitionType.Cup,
            _ when Competition.IsCompetitionInternational(trophy.CompID) => CompetitionType.International,
            _ => CompetitionType.Continental,
        };
}
