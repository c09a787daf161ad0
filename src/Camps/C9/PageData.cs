namespace Kestova.Camps;

// What scripts of this camp keep in "data": one entry for each page or sentence.

/// <summary>Words to choose from. The answer names them by their numbers.</summary>
public abstract class WordRow
{
    public Node? s_obj;
    public string[] text = [];
    public int[] answer = [];
}

/// <summary>A word from each of three rows.</summary>
public abstract class ThreeWordRows : WordRow
{
    public string[] text1 = [], text2 = [];
}

/// <summary>The same for a question that is spoken.</summary>
public abstract class AskedWordRows : ThreeWordRows
{
    public string question = "";
    public Clip? sound, audio;
}
