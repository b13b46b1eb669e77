namespace Zor.Desktop;

/// <summary>The clothes in a portrait.</summary>
public enum FaceDress
{
    Shirt,
    Suit,
    Tracksuit,
}
