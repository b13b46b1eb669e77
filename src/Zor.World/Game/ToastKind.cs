namespace Zor.World;

/// <summary>What a short message is about; it decides the mark in front of it.</summary>
public enum ToastKind
{
    News,
    Good,
    Bad,

    /// <summary>Why the calendar has stopped. It stays until the user does something.</summary>
    Stop,
}
