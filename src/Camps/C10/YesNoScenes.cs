namespace Kestova.Camps;

static class YesNoScenes
{
    /// <summary>
    /// Statements with a picture each, and what is said to a yes and to a no:
    /// <c>Of(part, Place.Street, before: [], ("A cello is small.", false, "Then put it in your bag!", "Right.", Page(…)), …)</c>. Who errs is asked again.
    /// </summary>
    /// <param name="before">What is seen before the statements.</param>
    public static Node Of(YesNoTapPart part,
        Place place, IEnumerable<Node> before,
        params IReadOnlyList<(string Line, bool IsTrue, string Yes, string No, Node Page)> statements)
    {
        var book = new SentenceBook(-140);
        (part.isRepeatQuestion, part.isShowCorrectSign, part.isShowWrongSign) = (true, true, true);
        part._twoStateList = [.. statements.Select((s, i) => new TwoStates
        {
            Index = i,
            isCorrect = s.IsTrue,
            Content = s.Line,
            ContentClip = Spoken(s.Line),
            YesDescription = s.Yes,
            YesClip = Spoken(s.Yes),
            NoDescription = s.No,
            NoClip = Spoken(s.No),
        })];
        part.questionTransList = [.. statements.Select(s => Later(book.Picture(s.Page)))];
        var (yes, no) = (
            AnswerButton("Yes", -320, -250, 560, 170, Color.Green, "👍"),
            AnswerButton("No", 320, -250, 560, 170, Color.Red, "👎"));
        // What waits in the picture for a right answer happens with it.
        var pictures = AsOne(part.questionTransList);
        foreach (var button in new[] { yes, no }) button["right"].Add(new TellsOn { pictures = pictures });
        var again = RoundButton("again", "speaker", 858, 462, 116, Color.Blue);
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), again.Get<Button>());
        return On(place,
            Scene(part, [.. before, Later(Group("Common", 0, 0, World.Width, World.Height, [pictures, yes, no, again]))]));
    }
}
