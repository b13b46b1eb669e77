namespace Zor.Desktop;

/// <summary>A part of a page in which the user turns to other weeks or months. When he comes back, he finds the one where he was.</summary>
public interface ITurned
{
    /// <summary>How far the user has turned from the present week or month; negative for earlier ones.</summary>
    int Turned { get; set; }
}
