using Avalonia.Input;

namespace Zor.Tools;

/// <summary>What a player has before him: the window's picture, and a pointer and a keyboard for it. Places are in pixels of the window's inside.</summary>
public interface IDisplay : IDisposable
{
    void MoveTo(int x, int y);

    void Press(bool isDown);

    /// <param name="notches">Below 0 towards the user, which shows what lies further down.</param>
    void Wheel(int notches);

    void Strike(Key key);

    /// <summary>Letters, digits and spaces.</summary>
    void Type(string text);

    /// <summary>Stores what the window shows now.</summary>
    void TakePicture(string file);
}
