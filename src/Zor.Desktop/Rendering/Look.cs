namespace Zor.Desktop;

/// <summary>How the surface of a model is drawn, in the order of drawing: first what hides much, last what shines through.</summary>
public enum Look
{
    /// <summary>
    /// A row of people who move a little. Places on their picture also count the seats: each whole number to the right is another one.
    /// </summary>
    Crowd,

    /// <summary>Lit, with the clear parts of its picture cut out.</summary>
    Cut,

    /// <summary>Cloth that is waved, with a picture.</summary>
    Flag,

    /// <summary>Lit, with a picture, and moved by bones.</summary>
    Body,

    /// <summary>Lit, with a picture.</summary>
    Solid,

    /// <summary>The pitch with its lines.</summary>
    Grass,

    /// <summary>Thin as a net: what lies behind shines through.</summary>
    Clear,

    /// <summary>Drops or flakes that fall around the camera.</summary>
    Rain,

    /// <summary>The light around a lamp, which always faces the camera.</summary>
    Halo,
}
