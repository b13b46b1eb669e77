namespace Zor.Desktop;

/// <summary>Flags by the code of their country.</summary>
public static class CountryFlagImageController
{
    /// <summary>Nothing for a code without a flag: the place stays empty.</summary>
    public static PictureRecipe? GetFlagImage(string key) => FlagBook.Has(key) ? new FlagRecipe(key) : null;
}
