namespace ME;

/// <summary>
/// A place at a corner: metres from a reference point (<see cref="cRelPos"/>) and the rule for the sign of y (<see cref="cRelDir"/>, or
/// -1).
/// </summary>
public readonly record struct cCornerPos(float x, float y, int rel, int plusYDir);
