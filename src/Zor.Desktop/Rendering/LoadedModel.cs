using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>A model in the memory of the graphics card.</summary>
sealed class LoadedModel
{
    private readonly GL gl;
    private readonly uint array;
    private readonly uint[] buffers;
    private readonly uint corners,
        copies;

    public unsafe LoadedModel(GL gl, SceneModel model)
    {
        this.gl = gl;
        corners = (uint)model.Shape.Corners.Count;
        copies = (uint)model.Copies.Count;
        array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        buffers = [Fill(BufferTargetARB.ElementArrayBuffer, model.Shape.Corners), Fill(BufferTargetARB.ArrayBuffer, model.Shape.Vertices)];
        Read(0, 0, sizeof(Vertex), 3, 3, 2, 1);
        buffers = [.. buffers, Fill(BufferTargetARB.ArrayBuffer, model.Copies)];
        Read(4, 1, sizeof(Copy), 4, 4, 2);
        gl.BindVertexArray(0);
    }

    public unsafe void Draw()
    {
        gl.BindVertexArray(array);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, corners, DrawElementsType.UnsignedInt, null, copies);
    }

    public void Delete()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffers(buffers);
    }

    private uint Fill<T>(BufferTargetARB target, IReadOnlyList<T> entries)
        where T : unmanaged
    {
        uint buffer = gl.GenBuffer();
        gl.BindBuffer(target, buffer);
        gl.BufferData<T>(target, entries.ToArray(), BufferUsageARB.StaticDraw);
        return buffer;
    }

    /// <summary>Tells the shader how many numbers each of the values has that it reads.</summary>
    private unsafe void Read(uint first, uint onceIn, int length, params ReadOnlySpan<int> counts)
    {
        nint offset = 0;
        foreach (int count in counts)
        {
            gl.EnableVertexAttribArray(first);
            gl.VertexAttribPointer(first, count, VertexAttribPointerType.Float, false, (uint)length, (void*)offset);
            gl.VertexAttribDivisor(first++, onceIn);
            offset += count * sizeof(float);
        }
    }
}
