using Avalonia;
using Avalonia.Input;

namespace Zor.Tools;

/// <summary>What a player uses: the picture of the window, a pointer and a keyboard.</summary>
public interface IDisplay : IDisposable
{
    /// <param name="place">The place in the window.</param>
    void MoveTo(Point place);

    void Press(bool isDown, MouseButton button = MouseButton.Left);

    /// <param name="notches">How far to turn the wheel; below 0 to scroll down.</param>
    void Wheel(int notches);

    /// <param name="repeats">How often the key repeats itself before it is let go.</param>
    void Strike(Key key, int repeats = 0);

    /// <summary>Types a text of letters, digits and spaces.</summary>
    void Type(string text);

    /// <summary>Saves a picture of the window.</summary>
    /// <returns>How many milliseconds the window's thread was busy with it.</returns>
    double TakePicture(string file);
}
