using System.Numerics;
using ME;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Turns values of the match into those of a scene.</summary>
static class SceneExtensions
{
    public static Vector3 ToVector(this SKColor colour) => new Vector3(colour.Red, colour.Green, colour.Blue) / 255;

    /// <summary>The match has y towards the main stand and z up; scenes have y up and z away from the main stand.</summary>
    public static Vector3 ToScene(this v3d place) => new(place.vx, place.vz, -place.vy);

    /// <summary>Turns a place in the match into the end of a line that developers draw.</summary>
    public static Vector3 ToLine(this v3d place) => new(place.vx, place.vy, place.vz);

    /// <summary>Turns the end of such a line into a place in the match.</summary>
    public static v3d ToPitch(this Vector3 place) => new(place.X, place.Y, place.Z);
}
