namespace Kestova.Camps;

/// <summary>My face and my body: eight parts from one list of words.</summary>
public sealed class C1_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My face and my body", "👃");

    static readonly Word[] words =
    [
        new("eye", "👁️", "I see with my eyes.", "What do you see with?"),
        new("ear", "👂", "I hear with my ears.", "What do you hear with?"),
        new("nose", "👃", "I smell with my nose.", "What do you smell with?"),
        new("mouth", "👄", "I eat with my mouth.", "What do you eat with?"),
        new("hand", "✋", "I wave with my hand.", "What do you wave with?"),
        new("foot", "🦶", "I kick with my foot.", "What do you kick with?"),
    ];

    static readonly Word[] face = words[..4];

    public Node V1() => Tell(words);
    public Node V2() => TellAndAsk(face);
    public Node V3() => Chat(words[..3]);
    public Node V4() => TapTheCard(face);
    public Node V5() => NameThem(face);
    public Node V6() => ReadTheCard(words[1..]);
    public Node V7() => Shadows(words[1..]);
    public Node V8() => TapTheCard(words[..5], closing: true);
}
