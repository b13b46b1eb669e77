using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A part that can be picked up and put down elsewhere.</summary>
public class DragDropElement : Decorator
{
    public bool swapped { get; set; }

    public int TrainingDrillID { get; set; }
}
