namespace Zor.Desktop;

/// <summary>The pictures of flags by the codes of their countries.</summary>
public static class CountryFlagImageController
{
    /// <summary>The flag of a country; null for a code without a flag, whose place stays empty.</summary>
    public static PictureRecipe? GetFlagImage(string key) => FlagBook.Has(key) ? new FlagRecipe(key) : null;
}
