namespace Zor.World;

/// <summary>One thing that the user can put on, or a way to wear his hair.</summary>
/// <param name="productID">The name of the thing's id.</param>
/// <param name="translationID">The text that names it in a list.</param>
/// <param name="put">Sets the thing in a look.</param>
/// <param name="isWorn">Whether a look includes the thing.</param>
public sealed class CreationAssetData(
    string productID,
    TextKey translationID,
    Action<ManagerCreationSaveData> put,
    Func<ManagerCreationSaveData, bool> isWorn
)
{
    public string ProductID => productID;

    public string Name => Translation.GetText(translationID);

    public void OnSelectProduct(ManagerCreationSaveData look) => put(look);

    public bool IsSelected(ManagerCreationSaveData look) => isWorn(look);
}
