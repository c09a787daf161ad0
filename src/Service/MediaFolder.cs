namespace Kestova.Service;

/// <summary>Sounds and films in a folder. A name that leads out of it names nothing.</summary>
sealed class MediaFolder(string folder) : IMediaSource
{
    public Stream? Open(string name)
    {
        var root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(Path.Join(root, name));
        return path.StartsWith(root, StringComparison.Ordinal) && File.Exists(path) ? File.OpenRead(path) : null;
    }
}
