using SkiaSharp;

namespace Kestova.Engine;

/// <summary>There is no camera, it may not be used, or it is gone.</summary>
public sealed class CameraException(string message) : Exception(message);

/// <summary>An open camera. Disposing closes it.</summary>
public abstract class Camera : IDisposable
{
    /// <summary>
    /// What it saw last, once, and then the caller's own; null when nothing new has come, perhaps because the person is still asked.
    /// What ends the looking throws a <see cref="CameraException"/>.
    /// </summary>
    public abstract SKImage? Look();

    public virtual void Dispose() => GC.SuppressFinalize(this);
}
