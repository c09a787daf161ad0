namespace Kestova.Engine;

/// <summary>Keeps the samples of the clips used last, up to a number of bytes. The others load again when needed.</summary>
sealed class Shelf(long limit)
{
    readonly LinkedList<(Clip Clip, long Size)> loaded = new();
    long total;

    public void Use(Clip clip, Wave wave)
    {
        lock (loaded)
        {
            var place = loaded.First;
            while (place != null && place.Value.Clip != clip)
                place = place.Next;
            if (place != null)
            {
                loaded.Remove(place);
                loaded.AddLast(place);
                return;
            }
            var size = wave.Samples.Length * sizeof(float);
            loaded.AddLast((clip, size));
            total += size;
            while (total > limit && loaded.Count > 1) DropOldest();
        }
    }

    public void Clear()
    {
        lock (loaded)
            while (loaded.Count > 0) DropOldest();
    }

    // What plays keeps its samples to its end.
    void DropOldest()
    {
        var (oldest, freed) = loaded.First!.Value;
        loaded.RemoveFirst();
        total -= freed;
        oldest.Unload();
    }
}
