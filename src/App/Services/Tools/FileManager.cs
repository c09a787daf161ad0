namespace Kestova.App;

/// <summary>The family's own pictures: chosen from the files of this machine, and written into the app's folder.</summary>
public sealed class FileManager : Component
{
    /// <summary>The file that was chosen last.</summary>
    public string finalPath = "";

    /// <summary>Asks for a picture and shows and hands over a copy, no side longer than that. Nothing is called when the person gives up.</summary>
    public void LoadAndSaveImage(Picture? img, int longest, Action<Sprite, string>? Successfull, Action<string>? Error = null, bool square = false) => World.Desk.PickPicture(path =>
    {
        finalPath = path;
        MainThreadDispatcher.Work(() => Photo.Read(path, longest, square), picture =>
        {
            if (picture is null)
            {
                Log.Info($"Couldn't load texture from {path}");
                UIManager.Instance.ShowToast("这张图片打不开，请换一张。");
                Error?.Invoke(path);
                return;
            }
            if (Destroyed) return;
            if (img is not null) img.Sprite = picture;
            Successfull?.Invoke(picture, path);
        });
    });

    /// <summary>Leaves none of the pictures that were written here.</summary>
    public static void DeletePictures()
    {
        foreach (var picture in Directory.GetFiles(DataManager.Settings.Folder, "*.png")) Delete(picture);
    }

    /// <summary>Deletes a file of ours, unless another program holds it.</summary>
    public static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} can't be deleted: {e.Message}");
        }
    }

    /// <summary>Writes a picture under that name into the app's folder, and hands over its path, or null when that failed.</summary>
    public static void Save(string name, Sprite picture, Action<string?> saved)
    {
        var path = DataManager.FileOf(name);
        MainThreadDispatcher.Work(() =>
        {
            AtomicFile.Write(path, picture.Png());
            return path;
        }, written =>
        {
            if (written is null) Log.Warning($"{path} can't be written");
            saved(written);
        });
    }
}
