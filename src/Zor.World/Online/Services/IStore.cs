namespace Zor.World;

/// <summary>Sells what is paid with money instead of credits.</summary>
public interface IStore
{
    string PriceOf(string productID);

    /// <param name="bought">Receives the number of the order once it is paid. It may run twice for one order.</param>
    void Buy(string productID, Action<string> bought);
}
