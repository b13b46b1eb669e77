namespace Zor.Desktop;

/// <summary>Where Continue leads on a page that has something to show before time goes on.</summary>
/// <param name="Next">What comes next, for the line below the button's word.</param>
public sealed record PageStep(string Next, Action Take);
