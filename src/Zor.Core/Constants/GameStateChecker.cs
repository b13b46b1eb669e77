namespace Zor.Core;

/// <summary>Remembers whether a career is open, for what counts differently inside and outside of one.</summary>
public static class GameStateChecker
{
    public static GameState CurrentGameState { get; private set; } = GameState.NoGame;

    public static void SetGameStateZor22InGame() => CurrentGameState = GameState.Zor22_InGame;

    public static void SetGameStateZor22OutGame() => CurrentGameState = GameState.Zor22_OutGame;
}
