namespace Zor.Desktop;

/// <summary>Pieces of a drawing that is drawn again and again: what one drawing has used, the next one takes up.</summary>
/// <param name="prefab">Makes one more where all are in use.</param>
public sealed class GameObjectPool<T>(Func<T> prefab)
{
    private readonly Queue<T> objectsFree = [];
    private readonly List<T> objectsInUse = [];

    /// <summary>As the last drawing has left it; whoever takes it sets all that he shows.</summary>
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
