namespace Zor.Core;

/// <summary>Whether the game is at the main menu or in a career.</summary>
public enum GameState
{
    NoGame = 0,

    /// <summary>At the main menu.</summary>
    Zor22_OutGame = 1,

    /// <summary>In a career.</summary>
    Zor22_InGame = 2,
}
