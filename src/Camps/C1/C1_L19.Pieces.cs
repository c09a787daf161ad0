using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

static class LetterModels
{
    /// <summary>A letter to write, and its friend, who is the model. What it is for is there, too, and this section's visitor comes for it.</summary>
    public static Node Model(this WritingPart part, int section, string does, string praise, Backdrop place, Node thing, params Node[] around)
    {
        var visitor = Later(part.itemsList[section]);
        return Page(place,
        [
            .. around,
            Clay(does, -735, -390, 560),
            OnPaper(-130, 90, 740, 790, ToWrite(does[..1], praise, thing, visitor)),
            thing,
            visitor,
        ]);
    }
}
