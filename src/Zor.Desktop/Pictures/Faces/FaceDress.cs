namespace Zor.Desktop;

/// <summary>What a portrait wears.</summary>
public enum FaceDress
{
    Shirt,
    Suit,
    Tracksuit,
}
