using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

/// <summary>Pictures that fill the stage, and things that lie about in them.</summary>
static class Views
{
    /// <summary>Each picture of <see cref="WrittenSheets"/> fills the stage, and its sentence lies upon it.</summary>
    /// <param name="up">So far the pictures move up, to show what is behind the sentence.</param>
    public static Node OverPictures(this Node written, float up = 0)
    {
        foreach (var sheet in written["sheets"].Children)
        {
            sheet.Add(sheet["picture"]["photo"]["view"][0], 0).At(0, up);
            sheet["picture"].Destroy();
        }
        return written;
    }

    /// <summary>A thing to drag that is no card.</summary>
    public static Node Loose(string name, Node look, float size) => Group(name, 0, 0, size, size, new Shape { Color = Color.Clear }, look, WrongSign(size * .6f));

    public static Node Loose(string name, Sprite picture, float size) => Loose(name, Pic(picture, 0, 0, size), size);
}
