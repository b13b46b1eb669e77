namespace Zor.World;

/// <summary>Sells what is paid with money instead of credits.</summary>
public interface IStore
{
    string PriceOf(string productID);

    /// <param name="bought">Told the number of the order when it was paid; it may be told twice.</param>
    void Buy(string productID, Action<string> bought);
}
