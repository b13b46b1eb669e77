namespace Zor.Core;

/// <summary>How far into the game the application is.</summary>
public enum GameState
{
    NoGame = 0,

    /// <summary>At the main menu.</summary>
    Zor22_OutGame = 1,

    /// <summary>In a career.</summary>
    Zor22_InGame = 2,
}
