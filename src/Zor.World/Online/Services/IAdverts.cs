namespace Zor.World;

/// <summary>Shows adverts to users who want what they bring.</summary>
public interface IAdverts
{
    /// <param name="watched">Runs only when it was watched to its end.</param>
    /// <param name="stopped">Runs when the user leaves it early.</param>
    void Show(Action watched, Action? stopped = null);
}
