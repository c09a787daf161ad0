namespace Kestova.Camps;

// What scripts of this camp keep in "data": one entry for each page or sentence.

public sealed class C9_L05_V4_Data : LinedPage;
public sealed class C9_L05_V8_Data : LinedPage;
public sealed class C9_L06_V6_Data : LinedPage;
public sealed class C9_L07_V1_Data : LinedPage;
public sealed class C9_L14_V2_Data : LinedPage;

public sealed class C9_L09_V2_Data : OneClipPage;
public sealed class C9_L09_V7_Data : OneClipPage;
public sealed class C9_L10_V3_Data : OneClipPage;

/// <summary>Lines without a page.</summary>
public sealed class C9_L07_V3_Data
{
    public string[] txt = [];
    public Clip? sound;
}

/// <summary>Words to choose from. The answer names them by their numbers.</summary>
public abstract class WordRow
{
    public Node? s_obj;
    public string[] text = [];
    public int[] answer = [];
}

public sealed class C9_L07_V9_Data : WordRow;
public sealed class C9_L08_V9_Data : WordRow;

/// <summary>A word from each of three rows.</summary>
public abstract class ThreeWordRows : WordRow
{
    public string[] text1 = [], text2 = [];
}

public sealed class C9_L07_V6_Data : ThreeWordRows;

/// <summary>The same for a question that is spoken.</summary>
public abstract class AskedWordRows : ThreeWordRows
{
    public string question = "";
    public Clip? sound, audio;
}

public sealed class C9_L11_V9_Data : AskedWordRows;
public sealed class C9_L14_V6_Data : AskedWordRows;

public sealed class C9_L07_V4_Data : AskedWordRows
{
    public string question2 = "";
}
