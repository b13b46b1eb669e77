namespace Zor.World;

/// <summary>Shows adverts to users who want what they bring.</summary>
public interface IAdverts
{
    /// <param name="watched">Runs only when it was watched to its end.</param>
    void Show(Action watched);
}
