namespace Zor.Desktop;

/// <summary>Continents by the id of their record.</summary>
public static class ContinentImageController
{
    /// <summary>The bare globe for an unknown id.</summary>
    public static PictureRecipe GetContinentImage(int id) => new ContinentRecipe(ContinentRecipe.Has(id) ? id : 0);
}
