namespace Zor.Desktop;

/// <summary>The pictures of continents by the ids of their records.</summary>
public static class ContinentImageController
{
    /// <summary>The picture of a continent. For an unknown id, it is a globe without land.</summary>
    public static PictureRecipe GetContinentImage(int id) => new ContinentRecipe(ContinentRecipe.Has(id) ? id : 0);
}
