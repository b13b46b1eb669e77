namespace Zor.Desktop;

/// <summary>Keeps the controls of a drawing that is made again and again, so that the next drawing can use them once more.</summary>
/// <param name="prefab">Makes another control when all are in use.</param>
public sealed class GameObjectPool<T>(Func<T> prefab)
{
    private readonly Queue<T> objectsFree = [];
    private readonly List<T> objectsInUse = [];

    /// <summary>
    /// Gives a control that is free. It still looks as the last drawing has left it, so the caller must set everything that it shows.
    /// </summary>
    public T GetFreeObject()
    {
        if (!objectsFree.TryDequeue(out var piece))
            piece = prefab();
        objectsInUse.Add(piece);
        return piece;
    }

    public void FreeAllObjects()
    {
        objectsInUse.ForEach(objectsFree.Enqueue);
        objectsInUse.Clear();
    }
}
