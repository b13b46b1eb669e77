using Avalonia;
using Avalonia.Input;

namespace Zor.Tools;

/// <summary>What a player has before him: the window's picture, and a pointer and a keyboard for it.</summary>
public interface IDisplay : IDisposable
{
    /// <param name="place">In the window.</param>
    void MoveTo(Point place);

    void Press(bool isDown);

    /// <param name="notches">Below 0 towards the user, which shows what lies further down.</param>
    void Wheel(int notches);

    void Strike(Key key);

    /// <summary>Letters, digits and spaces.</summary>
    void Type(string text);

    /// <summary>Stores what the window shows now.</summary>
    /// <returns>For how many milliseconds the window's thread had to work for it.</returns>
    double TakePicture(string file);
}
