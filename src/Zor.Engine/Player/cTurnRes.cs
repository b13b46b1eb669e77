namespace ME;

/// <summary>Whether a turn can be made, to which angle and in how many seconds.</summary>
public readonly record struct cTurnRes(bool success, float targetAngle, float time);
