namespace ME;

/// <summary>The outcome of a search for the best dribble.</summary>
/// <param name="direction">over the pitch</param>
/// <param name="distance">how far the ball is knocked at a touch</param>
/// <param name="kickScore">the room that the touch has</param>
/// <param name="objectiveClarity">from 0 with an opponent right on the way that he would like to go to 1</param>
/// <param name="valid">whether there is any room at all</param>
public readonly record struct DribbleDirection(
    v3d direction,
    float distance = 0f,
    float kickScore = 0f,
    float objectiveClarity = 1f,
    bool valid = true
);
