namespace Zor.World;

/// <summary>Shows adverts.</summary>
public interface IAdverts
{
    /// <param name="watched">Runs when the user has watched the advert to its end.</param>
    /// <param name="stopped">Runs when the user leaves it early.</param>
    void Show(Action watched, Action? stopped = null);
}
