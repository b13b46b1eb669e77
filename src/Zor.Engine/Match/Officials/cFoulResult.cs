namespace ME;

/// <summary>What the referee makes of a challenge.</summary>
/// <param name="isFoul">0 play on, 1 a foul, 2 a yellow card, 3 a red one</param>
/// <param name="cardState">the state in which he shows it</param>
/// <param name="dangerLevel">how likely it is to hurt</param>
/// <param name="refState">one of <see cref="refStates"/></param>
public readonly record struct cFoulResult(int isFoul, int cardState, float dangerLevel, int refState);
